using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Alliances;

/// Passes its alliance on to a group of value widgets.
public class UiAllianceValues : UiAllianceView
{
    [Authored] public UiAllianceValue?[] m_allianceValues = [];

    protected override void OnAllianceIdChanged()
    {
        foreach (var value in m_allianceValues) value?.AllianceId = AllianceId;
        base.OnAllianceIdChanged();
    }
}
