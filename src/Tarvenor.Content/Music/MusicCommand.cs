/*
 * Has Tracks synthesise a tape for each GameTrack, packs it as a wave file and adds it to the
 * built-in bundle. A track that Tracks does not know is reported as a fault and left out.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Services.Sounds;

namespace Tarvenor.Content.Music;

/// <summary>Synthesises the music and compresses it.</summary>
public sealed class MusicCommand : Command
{
    public override string Name => "music";
    public override string Does => "the music of login and city";
    public override IReadOnlyList<string> Sources =>
        ["src/Tarvenor.Content/Synthesis/*.cs", "src/Tarvenor.Client/Services/Sounds/GameTrack.cs", "src/Tarvenor.Engine/Sound/*.cs"];

    public override void Run(Workshop workshop)
    {
        var to = workshop.Bundle(ContentLayout.BuiltIn);
        foreach (var missing in Enum.GetValues<GameTrack>().Where(t => !Tracks.Has(t))) workshop.Fault($"nobody plays the music {missing}");
        // Only the synthesis runs in parallel. AsOrdered keeps the order of the enum, and the
        // bundle is filled afterwards on one thread, because its list of assets is not
        // thread-safe.
        var files = Enum.GetValues<GameTrack>().Where(Tracks.Has).ToArray().AsParallel().AsOrdered().Select(track =>
        {
            var tape = Tracks.Make(track);
            return (track, WaveFile.Write(tape.ToSamples(), tape.Rate, tape.Channels, packed: true));
        }).ToList();
        foreach (var (track, file) in files) to.Add($"music/{track}", AssetType.Sound, $"{track}.wav", file);
        workshop.Note($"{files.Count} tracks, {files.Sum(f => f.Item2.Length) / 1_000_000f:0.0} MB");
    }
}
