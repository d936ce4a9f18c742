using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>What all boxes share: the open/close animator, the panel, and the catcher for clicks outside of it.</summary>
sealed record BoxFrame(UiOpenCloseAnimator Animator, ClickCatcher Beside, PanelPart Panel)
{
    public static BoxFrame Build(SceneObject box, string title, bool closable = true)
    {
        box.Add<Canvas>();
        var animator = box.OpensAndCloses<UiOpenCloseAnimator>();
        var panel = box.QuestionPanel(title, closable);
        return new(animator, panel.Beside!, panel);
    }
}
