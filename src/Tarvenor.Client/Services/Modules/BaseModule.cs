namespace Tarvenor.Services.Modules;

/// <summary>Base class of modules, with empty implementations of all steps.</summary>
public abstract class BaseModule : IModule
{
    protected BaseModule() { }

    /// <param name="versionFileName">The name of a built-in text that contains the version.</param>
    protected BaseModule(string? versionFileName)
    {
        if (versionFileName == null) throw new ModularityException(ModularityException.ModuleVersionNullFileName);
        var file = BuiltIn.Text(versionFileName) ?? throw new ModularityException(ModularityException.ModuleVersionFileNotFound, versionFileName);
        Version = ModuleVersion.Parse(file.Text, versionFileName);
    }

    public ModuleVersion? Version { get; protected init; }
    public List<Type> dependencyTypes { get; } = [];

    public virtual void Install() { }
    public virtual void VerifyDependencies(IModuleGetter getter) { }
    public virtual void Uninstall() { }
}
