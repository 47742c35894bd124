using Mewbay.Data;

// Makes the design tables and the texts that ship: dotnet run --project tools/Data
// "missing LANGUAGE" lists the texts that still have to be translated.
var root = new DirectoryInfo(Environment.CurrentDirectory);
while (!File.Exists(Path.Combine(root.FullName, "Mewbay.slnx")))
    root = root.Parent ?? throw new InvalidOperationException("run this inside the project");

var shipment = new Shipment(root.FullName);
if (args is ["missing", var language])
{
    if (!Texts.Languages.Contains(language))
    {
        Console.Error.WriteLine($"{language} is none of {string.Join(' ', Texts.Languages)}");
        return 2;
    }
    foreach (var key in shipment.Missing(language))
        Console.WriteLine(key);
    return 0;
}
var made = shipment.Files.ToDictionary(file => Path.GetFullPath(file.Path, Path.Combine(root.FullName, "resources")), file => file.Text);
foreach (var folder in made.Keys.Select(path => Path.GetDirectoryName(path)!).Distinct())
    // What has another name now would ship twice.
    foreach (var old in Directory.CreateDirectory(folder).GetFiles().Where(file => !made.ContainsKey(file.FullName)))
        old.Delete();
foreach (var (path, text) in made)
    File.WriteAllText(path, text);
foreach (var fault in shipment.Faults.Distinct())
    Console.Error.WriteLine(fault);
return shipment.Faults.Any() ? 1 : 0;
