/*
 * Turns the written sample posts and yoga questions into the community's starting data. Ages in
 * hours or days become ISO times counted back from the moment of the call, and names become
 * members. Each call builds new objects and empty like sets, so changing one result leaves the
 * next untouched.
 */
import { portrait } from './addresses';
import { YOGA_QUESTIONS } from './content/classes';
import { POSTS } from './content/community';

export type Member = { key: string; name: string };
/**
 * A set holds each key once, so the same key added twice is still one like.
 */
export type Comment = { key: string; author: Member; text: string; writtenAt: string; likedBy: Set<string> };
export type Post = Comment & {
  category: string;
  /** '' without one */
  picture: string;
  /** those that it had before this server started */
  likes: number;
  comments: Comment[];
};
export type Question = {
  key: string;
  author: Member;
  text: string;
  picture: string;
  isPublic: boolean;
  writtenAt: string;
  /** `teacher` is '' when she answers herself */
  replies: { teacher: string; text: string; writtenAt: string }[];
};

const HOUR = 3_600_000;
const ago = (hours: number) => new Date(Date.now() - hours * HOUR).toISOString();
/**
 * The key comes from the name alone, so the same name in a post and a comment gives the same
 * member key.
 */
const known = (name: string): Member => ({ key: `member_${name.replace(' ', '_')}`, name });

/** What other mothers have written so far. */
export const firstPosts = (): Post[] =>
  POSTS.map((post, i) => ({
    key: `post_${i + 1}`,
    category: post.category,
    author: known(post.author),
    text: post.text,
    picture: post.icons.length ? portrait(...post.icons) : '',
    writtenAt: ago(post.hoursAgo),
    likes: post.likes,
    likedBy: new Set(),
    comments: post.comments.map((comment, at) => ({
      key: `comment_${i + 1}_${at + 1}`,
      author: known(comment.author),
      text: comment.text,
      writtenAt: ago(post.hoursAgo - (at + 1) / 4),
      likedBy: new Set(),
    })),
  }));

/**
 * The first reply comes three hours after the question and each later one an hour after that: for
 * a question 2 days old, 45 and 44 hours ago.
 */
export const firstQuestions = (): Question[] =>
  YOGA_QUESTIONS.map(({ key, name, daysAgo, text, replies }) => ({
    key,
    author: known(name),
    text,
    picture: '',
    isPublic: true,
    writtenAt: ago(daysAgo * 24),
    replies: replies.map((reply, i) => ({ ...reply, writtenAt: ago(daysAgo * 24 - 3 - i) })),
  }));
