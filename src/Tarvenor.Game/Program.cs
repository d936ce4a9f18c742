using Tarvenor.Engine;
using Tarvenor.Game;

CommandLine line;
try
{
    line = CommandLine.Parse(args);
}
catch (FormatException e)
{
    Console.Error.WriteLine(e.Message);
    return 2;
}

if (line.Help)
{
    Console.WriteLine(CommandLine.HelpText);
    return 0;
}

var options = new AppOptions
{
    Title = "Tarvenor",
    FirstScene = line.Scene ?? "main_ui",
    Assemblies = [typeof(Tarvenor.Frame.MainContext).Assembly],
    DataFolder = line.Data,
    Size = line.Size,
    Picture = line.Picture,
    PictureFrames = line.Frames,
};

if (line.ListsScenes)
{
    foreach (var assembly in options.Assemblies) App.Register(assembly);
    foreach (string name in Scenes.Names.Order(StringComparer.OrdinalIgnoreCase)) Console.WriteLine(name);
    return 0;
}

return App.Run(options);
