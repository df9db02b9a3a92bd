/*
 * Answers the requests about jobs: finding, posting, changing and deleting them, applying, and
 * deciding on applicants. The shared state is the list of jobs in the store, where each job holds
 * its applications and each application its decisions. Most requests about a single job pass
 * through `onJob`, and those of its poster also through `onOwnJob`, before their own code runs.
 * Records for the client are built anew for each reply, while files go to the uploads and
 * decisions are told to applicants in the chat.
 */
import { type Handlers, ok, page, type Received, type Reply, refuse, type Served, said } from '../call';
import { ageOf } from '../data/age';
import { chatSeed } from '../data/chat';
import { type Decision, type Job, type JobApplication, jobsSeed, makeApplication } from '../data/jobs';
import { businessOf, membersSeed, portrait } from '../data/members';
import { allPlaces, type Place } from '../data/places';
import { uploadsSeed } from '../files';
import { namesIn, text } from '../values';

const MOST_SKILLS = 10;

/**
 * If the member isn't found there is no record, and `jobRecord` relies on that to leave out what
 * depends on the poster.
 */
function posterRecord({ store, origin }: Served, id: number | null) {
  const poster = store.of(membersSeed).byId(id);
  return poster && { id: poster.id, name: poster.name, profile_url: portrait(origin, poster) };
}

/**
 * Takes out the fields that aren't for the client and passes on the rest. A field added to `Place`
 * is therefore sent too, unless it is named here.
 */
const placeRecord = ({ id, countryCode, tehsil, latitude, longitude, ...place }: Place) => ({ id, ...place });

/** Returns a job as lists have it. If the poster has left the club, the job's place and skills are missing, too. */
function jobRecord(served: Served, job: Job) {
  // `picture` is a path: of `/x/blue.jpg`, `image_url` gets `blue.jpg` and `image_fullurl` the
  // whole path after the origin. An experience that isn't a number is sent as 0.
  const { id, poster, created, picture } = job;
  const user = posterRecord(served, poster);
  return {
    id,
    application_id: 2,
    // A number or a text, as from the real back end.
    site_id: job.group && id % 2 === 0 ? String(job.group) : job.group,
    location_id: job.place.id,
    user_id: poster,
    title: job.title,
    description: job.description,
    external_link: job.link,
    qualification: job.degrees,
    experience: Number(job.experience) || 0,
    workplace_type: job.workplace,
    employment_type: job.employment,
    company_name: job.company,
    type: 'Job Hiring',
    status: 1,
    image_url: picture?.split('/').at(-1) ?? null,
    created_at: created,
    created_at_diff: ageOf(created),
    image_fullurl: picture && served.origin + picture,
    ...(user && {
      user,
      location: placeRecord(job.place),
      jobskill: job.skills.map((skill_name) => ({ job_vacancy_id: id, skill_name })),
    }),
  };
}

/**
 * `Number` lets an id from a form, such as '2', match the stored 2. The first match is enough,
 * because `applyJob` refuses a second application by the same member.
 */
const applicationOf = (job: Job, member: unknown) =>
  job.applications.find((application) => application.member === Number(member));

/**
 * The empty default is for members who haven't applied: all three codes are 0. Several decisions
 * give several ones, so a shortlisting and a rejection become 1, 0, 1.
 */
const decisionCodes = (decisions: Decision[] = []) => ({
  is_short_listed: Number(decisions.includes('shortListed')),
  is_selected: Number(decisions.includes('selected')),
  is_rejected: Number(decisions.includes('rejected')),
});

/**
 * Returns one page of a list. Here `loadMore` is the number of pages left. In other lists, even the search for jobs, it
 * is just 1.
 */
function longPage<T>(all: T[], number: unknown) {
  // The 10 below has to stay equal to the page size that `page` uses. With 26 entries, page 1
  // gives ceil(2.6) - 1 = 2 and page 3 gives 0; `Math.max` keeps a page past the end from giving a
  // negative number.
  const { items, total } = page(all, number);
  return { items, total, loadMore: Math.max(0, Math.ceil(total / 10) - Number(number)) };
}

const jobPage = (jobs: Job[], received: Received): Reply => {
  const { title, page: number } = received.values;
  // Any title that isn't empty, even a blank one, counts as a search here and gets the plain
  // `loadMore`.
  const { items, ...counts } = (title ? page : longPage)(jobs, number);
  return ok(
    items.map((job) => jobRecord(received, job)),
    counts,
  );
};

/** Returns a handler for requests about a job. It refuses if the job is gone. */
const onJob = (answer: (job: Job, received: Received) => Reply) => (received: Received) => {
  // The job is looked up for each request, so a handler inside never works on one that has been
  // deleted in the meantime.
  const job = received.store.of(jobsSeed).find(received.values.job_vacancy_id);
  return job ? answer(job, received) : refuse('This job is no longer there.');
};

/**
 * The lookup comes first, so a deleted job is reported as gone to whoever asks, and only an
 * existing one as somebody else's. `member!` requires that somebody is signed in.
 */
const onOwnJob = (change: (job: Job, received: Received) => Reply) =>
  onJob((job, received) =>
    job.poster === received.member!.id ? change(job, received) : refuse('This job isn’t yours.'),
  );

/**
 * The company is the member's own entry, else the name of their business, else null. `??` passes
 * over missing values only, while `||` also turns an empty state, district or city into null.
 */
function applicantRecord({ store, origin }: Received, application: JobApplication) {
  const member = store.of(membersSeed).byId(application.member)!;
  return {
    applicant_id: member.id,
    applicant_name: member.name,
    applicant_image: portrait(origin, member) || null,
    current_desination: member.designation,
    current_company_name: member.work_company ?? businessOf(store, member)?.name ?? null,
    country: member.country,
    state: member.state || null,
    district: member.district || null,
    city: member.city || null,
    document_fullurl: origin + application.document,
    ...decisionCodes(application.decisions),
    applied_time: ageOf(application.created),
  };
}

/**
 * Maps the `status` that the client sends to the decision that is stored. The stored words are
 * also those by which the poster's list is filtered.
 */
const DECISIONS: Record<string, Decision> = { shortList: 'shortListed', select: 'selected', reject: 'rejected' };

export const handlers: Handlers = {
  jobList(received) {
    const { store, member, values } = received;
    // Without a title the search text is empty, and as every title includes the empty text, all
    // jobs pass this part of the filter.
    const words = text(values.title).toLowerCase().trim();
    const found = store
      .of(jobsSeed)
      .jobs.filter(
        ({ title, group, place }) =>
          title.toLowerCase().includes(words) &&
          (!values.site_id || group === Number(values.site_id)) &&
          (!values.isMyVillage || place.city === member!.city),
      );
    return jobPage(found, received);
  },
  jobDetails: onJob((job, received) => {
    // The three decision codes are those of the member who asks. About the other applicants the
    // reply tells no more than their number.
    const application = applicationOf(job, received.member!.id);
    return ok({
      ...jobRecord(received, job),
      address: job.address,
      job_applied_count: job.applications.length,
      isUserApplyJob: application !== undefined,
      ...decisionCodes(application?.decisions),
    });
  }),

  applyJob: onJob((job, { store, member, values, files }) => {
    // All refusals come before the application is made, so a refused request leaves neither an
    // application nor an uploaded document behind.
    if (!store.of(membersSeed).byId(job.poster)) return refuse('The member who posted this job has left the club.');
    if (job.poster === member!.id) return refuse('You have posted this job yourself.');
    if (applicationOf(job, member!.id)) return refuse('You have already applied for this job.');
    // Compared as numbers, since as texts '10' would come before '2' and ten years would be too
    // few.
    if (Number(values.experience) < Number(job.experience))
      return refuse(`This job asks for ${job.experience} ${job.experience === '1' ? 'year' : 'years'} of experience.`);
    // Added at the front, so the poster's list starts with the latest application.
    job.applications.unshift(
      makeApplication({
        member: member!.id,
        email: text(values.email),
        phone: text(values.mobile_no),
        experience: text(values.experience),
        document: store.of(uploadsSeed).keep(files.document_file![0]!),
        created: new Date().toISOString(),
      }),
    );
    return said('Your application has been sent.');
  }),
  cancelJobApply: onJob((job, { member }) => {
    const application = applicationOf(job, member!.id);
    if (!application) return refuse('You haven’t applied for this job.');
    // Any decision ends the right to withdraw, a shortlisting as much as a rejection.
    if (application.decisions.length > 0) return refuse('Your application has been decided on already.');
    // `applicationOf` returns the very object in the list, so `indexOf` finds it. A copy would
    // give -1, and `splice` would then remove the last applicant's application.
    job.applications.splice(job.applications.indexOf(application), 1);
    return said('Your application has been withdrawn.');
  }),
  jobApplyList(received) {
    const { store, origin, member, values } = received;
    const applied = store
      .of(jobsSeed)
      .jobs.filter(
        (job) => applicationOf(job, member!.id) && (!values.site_id || job.group === Number(values.site_id)),
      );
    const { items, ...counts } = longPage(applied, values.page);
    return ok(
      items.map((job) => {
        // The filter above keeps only jobs with an application by this member, which makes the `!`
        // hold.
        const { email, phone, experience, document } = applicationOf(job, member!.id)!;
        // These four fields are there even if the poster has left the club, unlike the place and
        // the skills.
        const { title, description, image_fullurl, created_at_diff } = jobRecord(received, job);
        // The id is put together from both ids: job 2 and member 3 give 2003. It is unique as long
        // as member ids stay below 1000.
        return {
          id: job.id * 1000 + member!.id,
          job_vacancy_id: job.id,
          application_id: 2,
          user_id: member!.id,
          email,
          mobile_no: phone,
          experience,
          document_file: document.split('/').at(-1),
          document_fullurl: origin + document,
          job_vacancy: { id: job.id, title, description, image_fullurl, created_at_diff, isUserApplyJob: true },
          user: posterRecord(received, job.poster),
        };
      }),
      counts,
    );
  },

  createUpdateJob({ store, member, values, files }) {
    // Both functions are taken off their object and called alone, so they must not depend on
    // `this`.
    const { find, add } = store.of(jobsSeed);
    const stored = find(values.id);
    // An empty id means a new job and skips this check. An id that isn't found is refused as well,
    // because a missing job's poster equals nobody's id.
    if (values.id && stored?.poster !== member!.id) return refuse('This job isn’t yours.');
    const skills = namesIn(values.skills);
    if (skills.length > MOST_SKILLS) return refuse(`Please choose at most ${MOST_SKILLS} skills.`);
    const place = allPlaces.find(({ id }) => id === Number(values.location_id));
    if (!place) return refuse('This place is unknown.');
    // Holds what the form decides and nothing else. The poster and the applications are left out
    // on purpose, so that an edit can't overwrite them. An empty `site_id` becomes 0 and then
    // null, which stands for no group.
    const told = {
      title: text(values.title),
      company: text(values.company_name),
      description: text(values.description),
      link: text(values.external_link),
      address: text(values.address),
      degrees: text(values.qualification),
      experience: text(values.experience),
      workplace: text(values.workplace_type),
      employment: text(values.employment_type),
      group: Number(values.site_id) || null,
      picture: store.of(uploadsSeed).keep(files.image_url![0]!),
      skills,
      place,
    };
    // The stored object is changed in place and so keeps its id and its applications.
    if (stored) Object.assign(stored, told);
    else add({ ...told, poster: member!.id });
    return said('Your job has been saved.');
  },
  deleteJob: onOwnJob((job, { store }) => {
    // The applications are part of the job and disappear with it, from the lists of those who
    // applied, too.
    store.of(jobsSeed).remove(job);
    return said('Your job has been deleted.');
  }),

  getJobAppliedUsersByJobVacancyId: onOwnJob((job, received) => {
    const { sortBy } = received.values;
    // 'all' also lets through applications without a decision; any other `sortBy` has to be among
    // the decisions.
    const { items, ...counts } = longPage(
      job.applications.filter(({ decisions }) => sortBy === 'all' || decisions.includes(sortBy as Decision)),
      received.values.page,
    );
    const applicant_users = items.map((application) => applicantRecord(received, application));
    return ok({ id: job.id, title: job.title, applicant_users }, counts);
  }),
  UpdateJobStatus: onOwnJob((job, { store, member, values }) => {
    const application = applicationOf(job, values.user_id);
    if (!application) return refuse('This member has withdrawn the application.');
    // Replaces the whole list, so that a rejected applicant who is now selected has just
    // 'selected'.
    application.decisions = [DECISIONS[text(values.status)]!];
    // This chat message from the poster, with the job's title, is how the applicant hears of the
    // decision.
    store.of(chatSeed).write(member!.id, application.member, text(values.message), { title: job.title });
    return said(`${store.of(membersSeed).byId(application.member)!.name} has been told.`);
  }),
};
