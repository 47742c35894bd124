// Chinese is written without blanks. This adds the words of the texts to src/Art/Text/Phrases/chinese.txt, so that no line breaks inside one:
// node tools/Data/chinese.mjs
import { readdirSync, readFileSync, writeFileSync } from "node:fs";

const list = "src/Art/Text/Phrases/chinese.txt";
const known = new Set(readFileSync(list, "utf8").split(/\s+/).filter(Boolean));
const words = new Intl.Segmenter("zh", { granularity: "word" });

for (const folder of ["texts", "texts/manual", "texts/shop"])
  for (const file of readdirSync(folder).filter(f => f.endsWith(".json")))
    for (const text of Object.values(JSON.parse(readFileSync(`${folder}/${file}`, "utf8"))))
      for (const { segment } of words.segment(`${text.cn ?? ""}\n${text.tw ?? ""}`))
        if (/^\p{Script=Han}{2,}$/u.test(segment)) known.add(segment);

writeFileSync(list, [...known].sort().join("\n") + "\n");
