/*
 * Builds the dialog for sending spies: a panel with target, explanation, cost and duration, and a
 * foot with the buttons. Fill creates the parts first and then adds UiSpyConfirmDialog, which
 * receives them in its fields and supplies target, values and click callbacks at run time.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Spies;

/// <summary>Builds the question whether spies shall set out.</summary>
[SceneBuilder("Dialog.SetupSpy")]
sealed class SetupSpyScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_defaultTopBarResources = [UiResourceType.Gold];
        dialog.m_topBarTitle = "base.title.SetupSpy";
        var panel = screen.QuestionPanel(UiTextTools.Localize("base.title.SetupSpy"));
        var content = panel.Content;
        // Stays empty until UiSpyConfirmDialog.UpdateContent writes the name of the target.
        var target = content.Text("", Theme.Subtitle, Align.MiddleCenter, "Target");
        content.Lines(UiTextTools.Localize("base.setuparmy.spy_text"), Theme.Quiet, most: 3, Align.UpperCenter);
        var values = content.Column(Theme.Tight, name: "Values");
        var cost = values.Price("resource/m_gold", UiTextTools.Localize("base.label.cost"));
        var duration = values.Time(UiTextTools.Localize("base.label.duration"));
        content.Box("Gap").Sized(height: 0);
        var foot = content.Shares(Theme.PriceButton, name: "Foot");
        var back = foot.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.label.back"), height: Theme.PriceButton);
        var confirm = foot.Button(ButtonKind.Green, UiTextTools.Localize("base.label.spy"), height: Theme.PriceButton);
        // This comes last because it assigns the parts created above. A new authored field of the
        // view has to be set here too.
        screen.Add<UiSpyConfirmDialog>(view =>
        {
            view.m_target = target;
            view.m_cost = cost;
            view.m_duration = duration;
            view.m_btGoBack = back.SceneObject.Share().Add<UiButton>();
            view.m_btConfirm = confirm.SceneObject.Share().Add<UiButton>();
            confirm.AsBuyButton();          // The tutorial looks for a buy button.
            // It shares the foot with the confirm button, and the view shows just one of the two,
            // depending on whether the player can pay.
            view.m_goToInventoryButton = foot.GetMoreButton();
        });
    }
}
