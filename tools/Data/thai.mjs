// Thai is written without blanks. This marks the ends of words in the sources of the texts, so that lines can break there:
// node tools/Data/thai.mjs
import { readdirSync, readFileSync, writeFileSync } from "node:fs";

const words = new Intl.Segmenter("th", { granularity: "word" });
const mark = text =>
  text.replaceAll("\u200b", "").replace(/[\u0e00-\u0e7f]+/g, run => [...words.segment(run)].map(w => w.segment).join("\u200b"));

for (const folder of ["texts", "texts/manual", "texts/shop"])
  for (const file of readdirSync(folder).filter(f => f.endsWith(".json"))) {
    const path = `${folder}/${file}`;
    const texts = JSON.parse(readFileSync(path, "utf8"));
    for (const text of Object.values(texts)) if (text.thai) text.thai = mark(text.thai);
    writeFileSync(path, JSON.stringify(texts, null, 2) + "\n");
  }
