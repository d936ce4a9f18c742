namespace Tarvenor.Services.Sounds;

/// <summary>Looping music and ambient sounds. The content tool generates them: a new value needs an entry there.</summary>
public enum GameTrack
{
    Login,
    // One for each side of the city: the same piece with different lead instruments.
    Palace,
    War,
    Protection,
    Wealth,
    WorldMap,
    /// <summary>For the screens that show a guardian or a captive on a stage.</summary>
    Guardians,

    /// <summary>Waves and birds.</summary>
    River,
    Fire,
    /// <summary>Plays while a march fights on the map.</summary>
    Battle,
}
