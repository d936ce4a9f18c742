/*
 * Synthesises the game's sounds and adds them to the built-in bundle as WAV files. Run goes
 * through the GameSound values rather than the recipes, so a new value without a recipe is
 * noticed.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Services.Sounds;

namespace Tarvenor.Content.Sounds;

/// <summary>Synthesises the short sounds, one for each `GameSound`.</summary>
public sealed class SoundsCommand : Command
{
    public override string Name => "sounds";
    public override string Does => "what buttons, screens and buildings sound like";
    public override IReadOnlyList<string> Sources =>
        ["src/Tarvenor.Content/Synthesis/*.cs", "src/Tarvenor.Client/Services/Sounds/GameSound.cs", "src/Tarvenor.Engine/Sound/*.cs"];

    public override void Run(Workshop workshop)
    {
        var to = workshop.Bundle(ContentLayout.BuiltIn);
        foreach (var sound in Enum.GetValues<GameSound>())
        {
            if (!Recipes.All.TryGetValue(sound, out var recipe))
            {
                // The loop goes on after a fault, so one run can report several missing recipes.
                workshop.Fault($"there is no recipe for the sound {sound}");
                continue;
            }
            var tape = recipe.Make();
            to.Add($"sounds/{sound}", AssetType.Sound, $"{sound}.wav", WaveFile.Write(tape.ToSamples(), tape.Rate, tape.Channels, packed: false));
        }
    }
}
