/*
 * Set asks the player's view model for the total that matches the conditions, then picks a
 * headline.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>The number of a player's troops that match some conditions.</summary>
public sealed class UiReportTroopTextEntry : UiReportTextEntry
{
    [Inject] public UiReportViewModel ViewModel { get; set; }

    public void Set(long playerId, UiReportTroopConfig config)
    {
        SetValue(ViewModel.GetPlayerViewModel(playerId).GetTotalAmount(config));
        // Conditions without a particular troop use their own headline key; otherwise the troop's
        // name is the headline.
        if (config.m_troopName == UiTroopId.INVALID) SetHeadlineKey(config.m_headlineLocaKey);
        else SetHeadline(UiTextTools.GetTroopType(config.m_troopName));
    }
}
