using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>The waiting times that a rally can have. The first one is proposed.</summary>
public sealed class UiRallyStartDelayOptionsList : UiList
{
    [Authored] public UiMappingSecondsToLocaKey m_secondsLocaMapping;

    /// <summary>0 if there is nothing to choose.</summary>
    public int GetSelectedSeconds() => GetSelectedIndex() is >= 0 and var index ? m_secondsLocaMapping.GetKeyByIndex(index) : 0;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        for (int i = 0; i < m_secondsLocaMapping.GetEntryCount(); i++)
            ((UiRallyStartDelayOption)AddEntry()).Initialize(m_secondsLocaMapping.GetValueByIndex(i));
        EndRefill();
        SetSelectedEntry(0, notify: true);
    }
}
