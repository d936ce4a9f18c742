using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Ceremonies;

/// <summary>The ceremonies that can be started: common ones first, and within one rarity those that bring the least.</summary>
public sealed class UiCeremoniesList : UiList
{
    /// <summary>Rows that fit into the panel, with and without a ceremony under way above them.</summary>
    const int ROWS_BELOW_PROGRESS = 4, ROWS = 6;

    [Authored] public SceneObject m_emptyListHint;
    /// <summary>The scroll view, which is only as high as its rows.</summary>
    [Authored] public SceneObject m_frame;

    public UiCeremoniesEntry? GetCeremony(int index) => GetEntry(index) as UiCeremoniesEntry;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var ceremonies = Data.CeremoniesDataProvider;
        var open = ceremonies.GetIds().Where(id => ceremonies.GetStatus(id) == UiCeremonyState.Open)
            .OrderBy(ceremonies.GetQuality).ThenBy(ceremonies.GetAmount).ToList();
        BeginRefill();
        foreach (long id in open) ((UiCeremoniesEntry)AddEntry()).SetCeremonyId(id);
        EndRefill();

        bool isUnderWay = ceremonies.GetCeremonyInProgress() >= 0 || ceremonies.GetCeremonyClaimable() >= 0;
        int rows = Math.Min(open.Count, isUnderWay ? ROWS_BELOW_PROGRESS : ROWS);
        m_frame.Sized(height: Math.Max(0, rows * (Theme.Row88 + Theme.Tight) - Theme.Tight));
        m_emptyListHint.SetActive(open.Count == 0 && !isUnderWay);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.CeremonyData | UiLogicEventType.ModifiersData);
    }
}
