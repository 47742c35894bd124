// Thai is written without blanks. This marks the ends of words in the sources of the texts, so that lines can break there:
// node tools/Data/thai.mjs
import { readdirSync, readFileSync, writeFileSync } from "node:fs";

const Break = "\u200b";
const segmenter = new Intl.Segmenter("th", { granularity: "word" });
const segment = text => [...segmenter.segment(text)].map(w => w.segment);

// What the segmenter doesn't know, with "|" for a break.
const known = new Map(
  readFileSync(new URL("thai-words.txt", import.meta.url), "utf8").split(/\s+/).filter(Boolean).map(w => [w.replaceAll("|", ""), w.split("|")]),
);
// The longest one first; no word ends before a vowel or a mark that belongs to it.
const words = new RegExp(`(${[...known.keys()].sort((a, b) => b.length - a.length).join("|")})(?![\u0e30-\u0e3a\u0e45-\u0e4e])`);
const mark = run => run.split(words).flatMap(part => known.get(part) ?? segment(part)).join(Break);

for (const folder of ["texts", "texts/manual", "texts/shop"])
  for (const file of readdirSync(folder).filter(f => f.endsWith(".json"))) {
    const path = `${folder}/${file}`;
    const texts = JSON.parse(readFileSync(path, "utf8"));
    // What is marked already has been read by somebody, and other machines know other words.
    for (const text of Object.values(texts)) if (text.thai && !text.thai.includes(Break)) text.thai = text.thai.replace(/[\u0e00-\u0e7f]+/g, mark);
    writeFileSync(path, JSON.stringify(texts, null, 2) + "\n");
  }
