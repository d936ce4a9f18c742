/*
 * Forwards clicks to `m_button` and writes a duration into the price line of `m_look`. The
 * overloads for buildings and troops look up the seconds and end in `SetDuration(long)`, so the
 * format is decided in one place.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>A button that starts a construction or training and shows how long it takes.</summary>
public sealed class UiBuyButton : UiView
{
    [Authored] public UiButton m_button;
    [Authored] public ButtonPart m_look;

    public void SetClickCallback(UiButton.CbClick? callback) => m_button.SetClickCallback(callback);
    /// <summary>
    /// `m_look` must have a price line, as must any look that is used here.
    /// </summary>
    public void SetDuration(long seconds) => m_look.Price!.Value = UiTextTools.FormatRemainingTime(seconds, twoParts: true,
        skipEmptySeconds: true, skipEmptyMinutes: true, skipEmptyHours: true);
    public void SetDuration(UiBuildingType type, int level) => SetDuration(Data.BuildingDataProvider.GetConstructionDurationInSecs(type, level));
    public void SetDuration(UiTroopId troop, int amount) => SetDuration(Data.TroopDataProvider.GetTrainingSeconds(troop, amount));
}
