namespace Tarvenor.Services.Modules;

/// <summary>The generations of the module registry. A module's version names the one that it was written for.</summary>
public enum ModularityVersion
{
    Pelvarin = 0,
    Qostrel = 1,
    Rindle = 2,
    Sarvik = 3,
    Tolmere = 4,
}
