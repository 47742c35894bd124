using Mewbay.Data;

// Makes the design tables and the texts that ship: dotnet run --project tools/Data
// "missing LANGUAGE" lists the texts that still have to be translated.
var root = new DirectoryInfo(Environment.CurrentDirectory);
while (!File.Exists(Path.Combine(root.FullName, "Mewbay.slnx")))
    root = root.Parent ?? throw new InvalidOperationException("run this inside the project");

var shipment = new Shipment(root.FullName);
if (args is ["missing", var language])
{
    foreach (var key in shipment.Missing(language))
        Console.WriteLine(key);
    return 0;
}
foreach (var (file, text) in shipment.Files)
{
    string path = Path.Combine(root.FullName, "resources", file);
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    File.WriteAllText(path, text);
}
foreach (var fault in shipment.Faults.Distinct())
    Console.Error.WriteLine(fault);
return shipment.Faults.Any() ? 1 : 0;
