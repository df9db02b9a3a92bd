/** A place of the back end's location list. */
export interface Place {
  id: number;
  countryCode: string;
  country: string;
  state: string;
  district: string;
  /**
   * Holds the district's name, since the list below has no separate value for it. `homeIn` leaves
   * it out of a member's address.
   */
  tehsil: string;
  city: string;
  pincode: string;
  latitude: string;
  longitude: string;
}

/** Real places, one district on each line: its cities and localities, with their pincodes and positions. */
const DISTRICTS = `
India +91 | Gujarat | Ahmedabad | Ahmedabad 380001 23.0225 72.5714 | Khadia 380001 23.0216 72.5937 | Lal Darwaja 380001 23.0260 72.5810 | Navrangpura 380009 23.0365 72.5611 | Maninagar 380008 22.9962 72.5996 | Sanand 382110 22.9922 72.3817
India +91 | Gujarat | Surat | Surat 395003 21.1959 72.8302 | Adajan 395009 21.1959 72.7933 | Bardoli 394601 21.1255 73.1122
India +91 | Gujarat | Rajkot | Rajkot 360001 22.3039 70.8022 | Gondal 360311 21.9619 70.7923
India +91 | Gujarat | Kachchh | Bhuj 370001 23.2420 69.6669 | Mandvi 370465 22.8331 69.3521 | Dhordo 370510 23.7966 69.5180
India +91 | Gujarat | Patan | Patan 384265 23.8493 72.1266 | Siddhpur 384151 23.9177 72.3730
India +91 | Rajasthan | Jaipur | Jaipur 302001 26.9196 75.7878 | Amber 302028 26.9855 75.8513
India +91 | Rajasthan | Sirohi | Sirohi 307001 24.8852 72.8579 | Mount Abu 307501 24.5926 72.7156 | Abu Road 307026 24.4798 72.7819
India +91 | Rajasthan | Udaipur | Udaipur 313001 24.5787 73.6863 | Gogunda 313705 24.7594 73.5300
India +91 | Maharashtra | Mumbai | Fort 400001 18.9345 72.8371 | Kalbadevi 400002 18.9490 72.8280 | Borivali 400092 19.2290 72.8570
India +91 | Maharashtra | Pune | Pune 411001 18.5204 73.8567 | Lonavala 410401 18.7546 73.4062
India +91 | Madhya Pradesh | Indore | Indore 452001 22.7196 75.8577 | Mhow 453441 22.5524 75.7565
India +91 | Karnataka | Bengaluru Urban | Bengaluru 560001 12.9763 77.6033 | Jayanagar 560041 12.9250 77.5938
Singapore +65 | Singapore | Central Region | Orchard 238801 1.3025 103.8346 | Rochor 188021 1.3010 103.8550
`;

/**
 * Ids are positions in the flattened list, counted from 1: Ahmedabad is 1, Sanand 6 and Surat 7. A
 * place inserted in the middle shifts the ids of those after it, so add new districts at the end
 * to keep them. `homeInCity` looks cities up by name while people.ts loads, and throws if the name
 * is gone.
 */
export const allPlaces: Place[] = DISTRICTS.trim()
  .split('\n')
  .flatMap((line) => {
    const [origin = '', state = '', district = '', ...cities] = line.split(' | ');
    // "India +91" becomes "India" and "+91": the plus sign stays in the code.
    const [, country = '', countryCode = ''] = /^(.+) (\+\d+)$/.exec(origin) ?? [];
    return cities.map((entry) => {
      // The name may contain spaces, as in "Lal Darwaja 380001 23.0260 72.5810", because the six
      // digits mark where it ends. An entry that doesn't match still yields a place and uses up an
      // id, but with these four fields empty.
      const [, city = '', pincode = '', latitude = '', longitude = ''] = /^(.+) (\d{6}) (\S+) (\S+)$/.exec(entry) ?? [];
      return { countryCode, country, state, district, tehsil: district, city, pincode, latitude, longitude };
    });
  })
  .map((place, index) => ({ id: index + 1, ...place }));
