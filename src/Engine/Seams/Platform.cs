namespace Mewbay.Engine;

/// Everything outside the game, behind one interface each. What isn't given is a stand-in that lives in memory.
public sealed class Platform
{
    public ILog Log = new StrictLog();
    public IFiles Files = new MemoryFiles();
    public IResources Resources = new ResourceFolder(".");
    public Preferences Preferences
    {
        get => field ??= new(this);
        set;
    }
    public IClock Clock = new SystemClock();
    public INetworkTime NetworkTime = new NoNetwork();
    public IDocumentStore Documents = new MemoryDocuments();
    public ITypesetter Type = new RoughTypesetter();
    public IBodies Bodies = new RoughBodies();
    public ISound Sound = new Silence();
    public IWindow Window = new NoWindow();
    public IAds Ads = new InstantAds();
    public IPurchases Purchases = new NoPurchases();
    public IAnalytics Analytics = new QuietAnalytics();
    public ISharing Sharing = new SharingRecord();
    public Settings Settings = new();
    public Machine Machine = new("Test", "None");

    /// The language that the device speaks: "de", "pt-BR", "zh-Hant".
    public string Language = "en";
}

/// What an owner of the game may set. The defaults make a working game.
public sealed record Settings
{
    /// Sixteen ASCII characters. A save can only be read with the key it was written with.
    public string SaveKey { get; init; } = "quietLampOrchard";

    /// Opens the developer panel; without one it can't be opened.
    public string DeveloperCode { get; init; } = "";
    public string SupportAddress { get; init; } = "support@mewbay.example";
    public IReadOnlyList<string> TimeServers { get; init; } = ["pool.ntp.org", "time.google.com"];
}
