using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Options;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Preferences;

/// Builds the panel with what the player can set for this machine.
[SceneBuilder("Dialog.Options")]
sealed class OptionsScene : DialogScene
{
    static readonly OptionsModel.Option[] s_options =
    [
        OptionsModel.Option.SoundFx, OptionsModel.Option.Music, OptionsModel.Option.NotificationGroupIngameAll,
        OptionsModel.Option.HighQuality, OptionsModel.Option.Shadows, OptionsModel.Option.SaveBattery,
    ];

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.HideEmptyTitle = true;
        var content = screen.QuestionPanel(UiTextTools.GetActionText(UiActionButtonType.Settings)).Content;
        foreach (var option in s_options)
        {
            var toggle = content.Toggle(UiTextTools.Localize($"base.options.{option}"));
            toggle.Add<UiOptionsToggle>(t =>
            {
                t.m_option = option;
                t.m_toggle = toggle;
            });
        }
        var more = content.Shares(Theme.Button, name: "More");
        LeadTo(more, "base.more_options.language", boxes => boxes.ShowSelectLanguageMessageBox());
        LeadTo(more, "base.more_options.share", boxes => boxes.ShowSharingMessageBox());
        content.Text($"{ApplicationInfo.Name} {ApplicationInfo.Version}", Theme.Label, Align.MiddleCenter, "Version");
    }

    static void LeadTo(SceneObject line, string captionKey, Action<UiMessageBoxManager> show)
    {
        var button = line.Button(ButtonKind.DarkBlue, UiTextTools.Localize(captionKey));
        button.SceneObject.Share();
        var control = button.Add<UiButton>();
        button.Add<UiMessageBoxButton>(b =>
        {
            b.m_button = control;
            b.m_show = show;
        });
    }
}
