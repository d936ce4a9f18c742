using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Shows the selected march in full. It closes with the end of the march.</summary>
public sealed class UiMarchDetailsOverlay : UiServerDrivenView
{
    [Authored] public UiMarchEntry m_marchEntry;
    [Authored] public UiMarchEntryDetailed m_details;

    protected override void AddListeners()
    {
        m_marchEntry.Initialize(SelectionModel.SelectedMarch, gone: Close);
        m_details.NotifyDirty();
    }

    static void Close() => OverlayStack?.Close(OverlayType.AffairsMarches, immediate: false);
}
