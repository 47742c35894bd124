using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A label that shows the text of a key, also after the language has changed. `{0}` and so on take its values.</summary>
public sealed class Words : Label
{
    string key;
    object[] values;
    string shown = "";
    int version = -1;

    public Words(TextStyle style, string key, params object[] values)
        : base(style) => (this.key, this.values) = (key, values);

    public void Set(string key, params object[] values)
    {
        (this.key, this.values, version) = (key, values, -1);
        (Parent as Stack)?.Changed();
    }

    public override string Text
    {
        get
        {
            if (Json_TextData.instance is not { } texts)
                return key;
            if (version == texts.Version)
                return shown;
            version = texts.Version;
            return shown = Texts.Format(texts.GetTextData(key), values);
        }
        set => throw new NotSupportedException("these words follow their key: use Set");
    }
}
