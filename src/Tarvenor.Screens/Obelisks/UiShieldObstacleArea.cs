using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Obelisks;

/// <summary>A banner that says why the shield cannot be raised, with the button that removes the obstacle.
/// It is shown only while the obstacle exists.</summary>
public abstract class UiShieldObstacleArea : UiServerDrivenView
{
    [Inject] public ObeliskUtils ObeliskUtils { get; set; }

    [Authored] public BannerPart m_content;
    [Authored] public UiButton m_actionBtn;
    [Authored] public Animator m_highlight;

    protected abstract UiLogicEventType Changes { get; }

    /// <summary>Draws the player's eye to the button.</summary>
    public void Highlight()
    {
        if (m_highlight.SceneObject.ActiveInHierarchy) m_highlight.Flash();
    }

    protected abstract bool TriggerAction();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_actionBtn.SetClickCallback(_ => TriggerAction());
        UpdateEventType(Changes);
    }

    protected void ShowTexts(string headline, string description)
    {
        m_content.Title.Value = headline;
        m_content.Second!.Value = description;
    }
}
