/*
 * Makes the finished tape of a track. Ambient tracks come from World and only have their loudness
 * set. For the others, the leading instruments play on an empty tape, the shared accompaniment is
 * added except for Login and Guardians, and the reverb follows. The loudness is set last, so that
 * it covers the whole mix.
 */
using Tarvenor.Content.Synthesis;
using Tarvenor.Services.Sounds;

namespace Tarvenor.Content.Music;

/// <summary>The instruments of each track.</summary>
static class Tracks
{
    const int Rate = 32000;
    const float Loudness = -25, WorldLoudness = -30;
    /// <summary>The river never stops, and noise sounds louder than notes of the same level.</summary>
    const float RiverLoudness = -38;

    /// <summary>The leading instrument of each track. In the city and on the map, the others accompany it.</summary>
    static readonly Dictionary<GameTrack, Action<Players>> s_leaders = new()
    {
        [GameTrack.Login] = static p =>
        {
            p.Ground(0.12f);
            p.Harp(0.5f);
        },
        [GameTrack.Guardians] = static p =>
        {
            p.Ground(0.16f);
            p.Horn(0.12f);
            p.Bowls(0.3f);
        },
        [GameTrack.Palace] = static p => p.Flute(0.17f),
        [GameTrack.War] = static p => p.Horn(0.16f),
        [GameTrack.Protection] = static p => p.Lute(0.5f),
        [GameTrack.Wealth] = static p => p.Harp(0.42f),
        [GameTrack.WorldMap] = static p =>
        {
            p.Flute(0.16f);
            p.Harp(0.34f);
        },
    };

    /// <summary>
    /// Rendered once, on first use, and then added to several tracks, so it must not be changed
    /// afterwards. MusicCommand calls Make on several threads; Lazy lets one of them render while
    /// the others wait.
    /// </summary>
    static readonly Lazy<Tape> s_others = new(static () =>
    {
        var tape = Empty();
        var players = new Players(tape);
        players.Ground(0.08f);
        players.Bass(0.35f);
        players.Drums(0.4f);
        return tape;
    });

    static readonly Dictionary<GameTrack, Func<int, Tape>> s_world =
        new() { [GameTrack.River] = World.River, [GameTrack.Fire] = World.Fire, [GameTrack.Battle] = World.Battle };

    public static bool Has(GameTrack track) => s_world.ContainsKey(track) || s_leaders.ContainsKey(track);

    public static Tape Make(GameTrack track)
    {
        if (s_world.TryGetValue(track, out var make))
        {
            var world = make(Rate);
            // Needs the qualified name, because `Loudness` alone is the constant of this class.
            Synthesis.Loudness.Set(world, track == GameTrack.River ? RiverLoudness : WorldLoudness);
            return world;
        }
        var tape = Empty();
        // Throws for a track without an entry, so callers check Has first.
        s_leaders[track](new(tape));
        if (track is not (GameTrack.Login or GameTrack.Guardians)) tape.Add(s_others.Value);
        Room.AddTo(tape, 0.4f, track == GameTrack.Guardians ? 3 : 1.8f);
        Synthesis.Loudness.Set(tape, Loudness);
        return tape;
    }

    /// <summary>
    /// Leaders and accompaniment both start from this, so their tapes agree in rate and length when
    /// they are added together.
    /// </summary>
    static Tape Empty() => new(Rate, Piece.Seconds, stereo: true, goesRound: true);
}
