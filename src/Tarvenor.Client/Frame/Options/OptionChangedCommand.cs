/*
 * Reports the state of six options together, whichever one has changed.
 */
using Tarvenor.Services.Trackers;
using static Tarvenor.Frame.Options.OptionsModel;

namespace Tarvenor.Frame.Options;

/// <summary>Logs the main options whenever the player has changed one.</summary>
public sealed class OptionChangedCommand : Command
{
    [Inject] public OptionsModel OptionsModel { get; set; }

    public override void Execute()
    {
        // `LoadOptions` raises the signal too, but sets `IsInitialized` only at its end, so
        // loading logs nothing.
        if (!OptionsModel.IsInitialized) return;
        LuminaAnswers.LogOptionsChanges(
            IsOn(Option.SoundFx), IsOn(Option.Music), IsOn(Option.Shadows), IsOn(Option.HighQuality),
            IsOn(Option.NotificationGroupIngameAll), IsOn(Option.SaveBattery));
    }

    /// <summary>
    /// An option not chosen holds -1, below the 0.5 limit, and counts as off.
    /// </summary>
    bool IsOn(Option option) => OptionsModel.GetOptionBool(option);
}
