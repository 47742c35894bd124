/*
 * Sets up the fonts and, for each language, two lists of them in order of preference, one for
 * titles and one for body text. The constructor builds all lists once, and `For` only picks one.
 * Languages are numbered by their place in `Game.Language.All`, which the constants here must
 * match.
 */
using Mewbay.Engine;

namespace Mewbay.Art;

/// <summary>The fonts of the house, and which of them is asked first in which language.</summary>
public sealed class Fonts
{
    public const int Simplified = 4,
        Traditional = 5,
        Japanese = 8;

    const int Korean = 0,
        Thai = 11,
        Vietnamese = 13;

    /// <summary>Chinese and Japanese have signs of their own from here on, also where a western font has them too.</summary>
    const int WesternEnd = 0x2000;

    /// <summary>
    /// The first index is the language, the second the rank of the font.
    /// </summary>
    readonly Font[][] titles,
        texts;

    public Fonts(string folder)
    {
        // Numbers the fonts in the order of loading. A file loaded twice with other settings gets
        // two numbers. The files are opened only at first use, so a missing one isn't noticed
        // here.
        int count = 0;
        Font Load(string file, float scale = 1, float lift = 0, float soft = 0, int end = int.MaxValue) =>
            new(count++, Path.Combine(folder, file + ".ttf"), scale, lift, soft, end);

        Font fredoka = Load("Fredoka_600SemiBold"),
            nunito = Load("Nunito_800ExtraBold"),
            baloo = Load("Baloo2_600SemiBold", soft: .02f),
            russian = Load("Nunito_800ExtraBold", soft: .035f),
            thai = Load("Mali_600SemiBold", scale: 1.06f, lift: -.04f, soft: .02f),
            jua = Load("Jua_400Regular", scale: 1.08f),
            gowun = Load("GowunDodum_400Regular", soft: .055f),
            japanese = Load("MPLUSRounded1c_700Bold"),
            simplified = Load("NotoSansSC_500Medium", soft: .035f),
            traditional = Load("NotoSansTC_500Medium", soft: .035f),
            fredokaWest = Load("Fredoka_600SemiBold", end: WesternEnd),
            nunitoWest = Load("Nunito_800ExtraBold", end: WesternEnd);
        // Ends every list. A font may thus occur twice, which changes nothing: the second time it
        // lacks the same letters.
        Font[] rest = [nunito, japanese, simplified, traditional, thai, gowun];

        titles = [.. Game.Language.All.Select((_, l) => (Font[])[.. Title(l), .. rest])];
        texts = [.. Game.Language.All.Select((_, l) => (Font[])[.. Text(l), .. rest])];

        // The western fonts refuse letters from `WesternEnd` on, so in Japanese the mark ’
        // (U+2019) passes `fredokaWest` and is offered to `japanese` before the full `nunito` of
        // the rest.
        Font[] Title(int language) =>
            language switch
            {
                Korean => [fredoka, jua],
                Simplified => [fredokaWest, simplified],
                Traditional => [fredokaWest, traditional],
                Japanese => [fredokaWest, japanese],
                Vietnamese => [baloo],
                _ => [fredoka, russian],
            };

        Font[] Text(int language) =>
            language switch
            {
                Simplified => [nunitoWest, simplified],
                Traditional => [nunitoWest, traditional],
                Japanese => [nunitoWest, japanese],
                _ => [nunito],
            };
    }

    /// <summary>
    /// Every face but `Body` gets the titles. The array is the shared one and must not be changed.
    /// </summary>
    public Font[] For(int language, Engine.Face face) => (face == Engine.Face.Body ? texts : titles)[language];

    /// <summary>From line to line, in ems. Thai marks need room above and below.</summary>
    public static float LineHeight(int language) => language == Thai ? 1.45f : 1.32f;
}
