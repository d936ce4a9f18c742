/*
 * Fills one pooled row from the alliance id held in the entry data at the row's current index. The
 * rest is looked up by that id during each update, so the row listens for alliance and search data
 * events and also redraws when its own data is swapped.
 */
using Tarvenor.Ui.Widgets.Languages;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>A row with an alliance, which also shows whether the player has applied to join it.</summary>
public sealed class UiAllianceEntry : UiPooledListEntry<UIAllianceListEntryData>
{
    [Authored] public UiAllianceValue[] m_allianceValues = [];
    [Authored] public AllianceEmblem m_emblem;
    [Authored] public SceneObject m_locked, m_applicationSent;
    [Authored] public UiLanguageComponent m_languageComponent;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Without entry data at this index the row keeps what it showed before.
        if (GetEntryData(Index) is not { m_allianceId: var alliance }) return;
        // Only a changed id is assigned, so values that already show this alliance are left alone.
        foreach (var value in m_allianceValues)
            if (value.AllianceId != alliance) value.AllianceId = alliance;
        m_emblem.Show(alliance);
        m_languageComponent.SetLanguage(Data.AllianceDataProvider.GetAllianceLanguage(alliance));
        m_locked.SetActive(Data.AllianceDataProvider.IsLocked(alliance));
        m_applicationSent.SetActive(Data.AllianceDataProvider.HasAppliedTo(alliance));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceSearchData);
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        NotifyDirty();
    }
}
