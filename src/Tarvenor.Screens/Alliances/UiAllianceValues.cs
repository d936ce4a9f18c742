using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>Passes its alliance on to a group of value widgets, and to its emblem.</summary>
public class UiAllianceValues : UiAllianceView
{
    [Authored] public UiAllianceValue?[] m_allianceValues = [];
    [Authored] public AllianceEmblem? m_emblem;

    protected override void OnAllianceIdChanged()
    {
        foreach (var value in m_allianceValues) value?.AllianceId = AllianceId;
        m_emblem?.Show(AllianceId);
        base.OnAllianceIdChanged();
    }
}
