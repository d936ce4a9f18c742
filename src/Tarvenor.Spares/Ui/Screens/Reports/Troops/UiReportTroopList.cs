/*
 * Set stores the conditions and the player, and each update rebuilds one entry per condition, in
 * their order.
 */
namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>Counts a player's troops by the conditions that its owner sets.</summary>
public sealed class UiReportTroopList : UiReportList
{
    /// <summary>
    /// Kept by reference, so changes to the caller's list show at the next update.
    /// </summary>
    IReadOnlyList<UiReportTroopConfig> m_config = [];
    long m_playerId = -1;

    public void Set(IReadOnlyList<UiReportTroopConfig> config, long playerId)
    {
        (m_config, m_playerId) = (config, playerId);
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        foreach (var row in m_config) ((UiReportTroopTextEntry)AddEntry()).Set(m_playerId, row);
        EndRefill();
    }
}
