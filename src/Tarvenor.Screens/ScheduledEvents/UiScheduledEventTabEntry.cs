using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Base class for the tabs of the event's screen. A click changes the view model, and the list then selects the tab.</summary>
public abstract class UiScheduledEventTabEntry : UiTabListButton
{
    [Inject] public UiScheduledEventViewModel ViewModel { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_text.Text = GetCaption();
        m_fontStyleSelector.OrNone()?.SetType(Selected ? UiStyleType.Selected : IsMarked() ? UiStyleType.Boosted : UiStyleType.Default);
    }

    protected abstract string GetCaption();
    /// <summary>True for the tab of the running stage or the player's own league.</summary>
    protected virtual bool IsMarked() => false;
    protected abstract void Choose();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnTab);
    }

    protected override void OnSelectedStateChanged(bool selected)
    {
        base.OnSelectedStateChanged(selected);
        NotifyDirty();
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        NotifyDirty();
    }

    bool OnTab(UiButton button)
    {
        Choose();
        return true;
    }
}
