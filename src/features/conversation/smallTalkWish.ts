/** What the journal notes when a person chooses small talk. The local agents know the choice by it. */
export const SMALL_TALK_WISH = 'I want some small talk';
