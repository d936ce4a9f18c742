namespace Tarvenor.Play.Tests;

/// <summary>The first start of the program, which runs only once. Tests check its result, or damage a copy of its files.</summary>
public sealed class FirstRun : IAsyncLifetime
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-program-").FullName;

    public ProgramRun Run { get; private set; } = null!;
    public string Data => Path.Combine(_folder, ProgramRun.DATA);

    public async ValueTask InitializeAsync()
    {
        await File.WriteAllTextAsync(Path.Combine(_folder, "appsettings.json"), "{ of another program");
        Run = await ProgramRun.In(_folder);
    }

    public ValueTask DisposeAsync()
    {
        Directory.Delete(_folder, recursive: true);
        return ValueTask.CompletedTask;
    }
}
