namespace Tarvenor.Services.Modules;

/// The generations of the registry. A module says for which one it was made.
public enum ModularityVersion
{
    Pelvarin = 0,
    Qostrel = 1,
    Rindle = 2,
    Sarvik = 3,
    Tolmere = 4,
}
