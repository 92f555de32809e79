/*
 * Answers the routes of the community and of questions to yoga teachers. `AuthLogin` gives out a
 * community token and stores its holder in `world.members`; handlers wrapped in `joined` look the
 * token up there, while those wrapped in `member` work with the account's user. Posts, comments
 * and questions live in arrays of the world and are changed in place. `asPost` and `asQuestion`
 * turn posts and questions into the records that go out.
 */
import type {
  CommunityCategory,
  CommunityComment,
  CommunityPost,
  YogaQuestion,
  YogaQuestionComment,
} from '@/domain/records/content';

import { portrait } from '../addresses';
import { digits, done, member, number, ok, refuse, text, type Call, type Handler, type Reply } from '../call';
import type { Member, Post } from '../community';
import { CATEGORIES } from '../content/community';
import { newKey } from '../keys';
import { userByMobile, type World } from '../world';

const PAGE = 10;

const pageOf = <T>(list: T[], { query }: Call) => {
  // Page 3 starts at entry 20; a page of 0 or less counts as the first, and one past the end is
  // empty.
  const from = (Math.max(number(query.get('page')), 1) - 1) * PAGE;
  return list.slice(from, from + PAGE);
};

/** An answer for those who have joined the community; its token is not the account's. */
const joined =
  (answer: (member: Member, call: Call) => Reply): Handler =>
  (call) => {
    const who = call.world.members.get(call.token);
    // An unknown token stops here with 401, so `answer` can count on a member.
    return who ? answer(who, call) : refuse('Please join the community again', 401);
  };

const AuthLogin: Handler = ({ world, body }) => {
  const user = userByMobile(world, digits(body.phone));
  // A name that is sent wins over the account's, and a phone without an account needs one.
  const name = text(body.name) || user?.name;
  if (!name || !digits(body.phone)) return refuse('Please sign in first');
  // A known phone brings the account's key, so posts and likes still belong to her after a new
  // sign-in. Others get a new key each time.
  const who: Member = { key: user?.key ?? newKey('member'), name };
  const token = newKey('community');
  world.members.set(token, who);
  return { status: 200, username: who.name, user_key: who.key, token };
};

/**
 * Without a member nothing shows as liked. The total adds the plain count to the set: 12 `likes`
 * and 3 members give 15.
 */
const asPost = (who: Member | undefined, post: Post): CommunityPost => ({
  post_key: post.key,
  user_name: post.author.name,
  category_name: CATEGORIES.find((each) => each.category_key === post.category)?.category_name,
  image_path: post.picture,
  post_content: post.text,
  is_reacted: !!who && post.likedBy.has(who.key),
  total_reactions: post.likes + post.likedBy.size,
  total_comments: post.comments.length,
  created_at: post.writtenAt,
});

/**
 * Filters before paging, so each page but the last is full.
 */
const postsFor = (call: Call, who: Member | undefined, wanted: (post: Post) => boolean) => {
  const found = call.world.posts.filter(wanted).map((post) => asPost(who, post));
  return ok({ data: pageOf(found, call) });
};

const findPost = (world: World, key: unknown) => world.posts.find((post) => post.key === text(key));
const GONE = 'This post no longer exists';

/**
 * A post that is gone gives an empty list. Comments are added at the end, so page 1 has the oldest
 * ones, unlike posts.
 */
const showcommet = joined((who, call) => {
  const comments = findPost(call.world, call.rest[0])?.comments ?? [];
  return ok(
    pageOf(comments, call).map((comment): CommunityComment => ({
      comment_key: comment.key,
      username: comment.author.name,
      content: comment.text,
      is_reacted: comment.likedBy.has(who.key),
      totalReactions: comment.likedBy.size,
      created_at: comment.writtenAt,
      profile_image: '',
    })),
  );
});

const addpost = joined((who, { world, body }) => {
  const category = CATEGORIES.find(({ category_key }) => category_key === text(body.category_key));
  if (!category) return refuse('Please choose a category');
  if (!text(body.content) && !text(body.image_path)) return refuse('Please write something first');
  // Put in front, so lists begin with the newest post.
  world.posts.unshift({
    key: newKey('post'),
    category: category.category_key,
    author: who,
    text: text(body.content),
    picture: text(body.image_path),
    writtenAt: new Date().toISOString(),
    likes: 0,
    likedBy: new Set(),
    comments: [],
  });
  // Stands after the spread, so 201 replaces any status from `done`.
  return { ...done('Your post is published'), status: 201 };
});

const getyourpostdelete = joined((who, { world, rest }) => {
  const post = findPost(world, rest[0]);
  if (!post) return refuse(GONE);
  // Compared by key, because each sign-in makes a new member object.
  if (post.author.key !== who.key) return refuse('Only its author can delete a post', 403);
  world.posts.splice(world.posts.indexOf(post), 1);
  return done('Your post is deleted');
});

const addcomment = joined((who, { world, body }) => {
  const post = findPost(world, body.post_key);
  if (!post) return refuse(GONE);
  if (!text(body.content)) return refuse('Please write a comment');
  post.comments.push({
    key: newKey('comment'),
    author: who,
    text: text(body.content),
    writtenAt: new Date().toISOString(),
    likedBy: new Set(),
  });
  return done('Your comment is published');
});

/** A second like takes the first one back. */
const addReactions = joined((who, { world, body }) => {
  const key = text(body.reactable_key);
  // Posts and comments are searched as one list. New keys begin with `post_` or `comment_`, which
  // keeps the two apart.
  const liked = [...world.posts, ...world.posts.flatMap(({ comments }) => comments)].find(
    (each) => each.key === key,
  );
  if (!liked) return refuse(GONE);
  // `delete` tells whether the like was there: if so, it is gone now, otherwise it is added. The
  // set holds at most one like from each member.
  if (!liked.likedBy.delete(who.key)) liked.likedBy.add(who.key);
  return done('Thank you');
});

// Questions to yoga teachers

const asQuestion = (question: World['questions'][number]): YogaQuestion => ({
  key: question.key,
  user_key: question.author.key,
  full_name: question.author.name,
  is_public: question.isPublic ? 1 : 0,
  createdAt: question.writtenAt,
  yoga_question: question.text,
  media_file: question.picture,
  total_replay: question.replies.length,
});

const list_yoga_question = member((user, { world, body }) => {
  // Counts in entries, not pages: offset 20 with limit 10 gives entries 20 to 29. A limit of 0
  // gives up to 100.
  const from = number(body.offset);
  // `owned` shows her own questions, private ones too; other lists hold just the public ones, hers
  // among them.
  const found = world.questions.filter(({ author, isPublic }) =>
    body.list_type === 'owned' ? author.key === user.key : isPublic,
  );
  return ok(found.slice(from, from + (number(body.limit) || 100)).map(asQuestion));
});

const post_yoga_question = member((user, { world, body }) => {
  if (!text(body.yoga_question)) return refuse('Please write your question');
  // The name is stored with the question, so a later change of profile doesn't reach it. Only `1`
  // makes a question public.
  world.questions.unshift({
    key: newKey('question'),
    author: { key: user.key, name: user.name },
    text: text(body.yoga_question),
    picture: text(body.media_file),
    isPublic: text(body.is_public) === '1',
    writtenAt: new Date().toISOString(),
    replies: [],
  });
  return done('Your question is sent');
});

const list_yoga_question_comment = member((user, { world, body }) => {
  const question = world.questions.find(({ key }) => key === text(body.key));
  // Someone else's private question gets the same answer as a missing one, so the reply doesn't
  // tell that it exists.
  if (!question || (!question.isPublic && question.author.key !== user.key))
    return refuse('This question no longer exists');
  const replies = question.replies.map((reply): YogaQuestionComment => ({
    teacher_name: reply.teacher,
    full_name: question.author.name,
    createdAt: reply.writtenAt,
    comments: reply.text,
  }));
  return ok(replies, { question_detail: asQuestion(question) });
});

const add_yoga_question_comment = member((user, { world, body }) => {
  const question = world.questions.find(({ key }) => key === text(body.key));
  if (!question || question.author.key !== user.key) return refuse('Only who asked can answer here');
  if (!text(body.comments)) return refuse('Please write a comment');
  // The blank teacher marks a comment by the asker herself.
  question.replies.push({ teacher: '', text: text(body.comments), writtenAt: new Date().toISOString() });
  return done('Your comment is sent');
});

export const communityRoutes = {
  AuthLogin,
  getcommunitycategories: joined(() => ({
    status: 200,
    categories: CATEGORIES.map(({ icons, ...category }, i): CommunityCategory => ({
      id: i + 1,
      ...category,
      category_image: portrait(...icons),
    })),
  })),
  getallpost: joined((who, call) => postsFor(call, who, () => true)),
  getpostcatagories: joined((who, call) => postsFor(call, who, ({ category }) => category === call.rest[0])),
  // The member is built from the key in the path, so `is_reacted` tells what that author liked,
  // not the one who is asking.
  getyourpost: (call: Call) =>
    postsFor(call, { key: call.rest[0] ?? '', name: '' }, ({ author }) => author.key === call.rest[0]),
  showcommet,
  addpost,
  getyourpostdelete,
  addcomment,
  addReactions,
  list_yoga_question,
  post_yoga_question,
  list_yoga_question_comment,
  add_yoga_question_comment,
};
