/*
 * Puts together, in code, the message boxes that need more than a text and buttons. Each public
 * method hands Build a title key and a fill step; Build creates an inactive object with a frame,
 * adds the box component and lets the fill step create the content and assign the box's fields.
 * The finished box is returned still inactive, so showing it is left to the caller. Answer makes
 * the foot buttons and Star the rating stars. Click handling is not wired here: that is up to the
 * box classes, which find their parts in the assigned fields.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.LocalNotifications;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Languages;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Builds the boxes with content of their own.</summary>
static class SpecialBoxes
{
    public static UISelectLanguageMessageBox SelectLanguage(SceneObject layer) => Build<UISelectLanguageMessageBox>(layer,
        "base.title.SelectLanguage", (box, panel) =>
    {
        const float flag = 40;
        var rows = panel.Content.Column(Theme.Tight, name: "Languages");
        // This one row is built with empty texts and handed to the list as m_entry. The row's own
        // fields must be set as well, because the list knows only the entry and not the objects
        // inside it.
        var row = rows.EntryRow<UiLanguageListEntry>(Theme.Row56);
        row.m_image = row.SceneObject.Icon("language/en_US", flag);
        row.m_text = row.SceneObject.Text("", Theme.Value, name: "Name");
        row.m_text.SceneObject.Flexible();
        row.m_note = row.SceneObject.Text("", Theme.Label, Align.MiddleRight, "Note");
        box.m_languages = rows.Add<UiLanguageList>(l => l.m_entry = row);
    });

    public static UiSharingMessageBox Sharing(SceneObject layer) => Build<UiSharingMessageBox>(layer, "base.sharing.chooser_title", (box, panel) =>
    {
        // The f keeps this a float division: 16 / 9 in integers would be 1, and the picture would
        // become as high as Theme.Column. With the ratio of about 1.78, a column of 640 gives a
        // height of 360.
        const float wide = 16 / 9f;
        panel.Content.Get<VerticalLayout>()!.Spacing = Theme.Gap;
        box.m_picture = panel.Content.Box("Picture").Sized(height: Theme.Column / wide)
            .Add<RawImage>(i => i.Texture = BuiltIn.Load<Texture>("pictures/river_city"));
        panel.Content.Lines(UiTextTools.Localize("base.sharing.url"), Theme.Body);
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        box.m_savePictureButton = Answer(foot, ButtonKind.LightBlue, "base.sharing.save_picture");
        box.m_confirmButton = Answer(foot, ButtonKind.Green, "base.sharing.copy_text");
    });

    public static UiRatingMessageBox Rating(SceneObject layer) => Build<UiRatingMessageBox>(layer, "base.title.Rating", (box, panel) =>
    {
        const int stars = 5;
        const float size = 72;
        panel.Content.Get<VerticalLayout>()!.Spacing = Theme.Pad;
        var line = panel.Content.Line(align: Align.MiddleCenter, name: "Stars");
        // The collection expression runs the Select at once, so the five stars exist when fill
        // returns, and their order in m_starButtons is the order in which they were added to the
        // line.
        box.m_starButtons = [.. Enumerable.Range(0, stars).Select(_ => Star(line, size))];
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        box.m_cancelButton = Answer(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
        box.m_rateButton = Answer(foot, ButtonKind.Green, "base.ui.confirm_rate_app");
    });

    public static UiReportChatMessageBox ReportMessage(SceneObject layer) => Build<UiReportChatMessageBox>(layer, "base.title.ReportMessage", (box, panel) =>
    {
        const int longest = 200;
        panel.Content.Get<VerticalLayout>()!.Spacing = Theme.Gap;
        panel.Content.Lines(UiTextTools.Localize("base.chat.report_description"), Theme.Body);
        box.m_reasonInputField = panel.Content.Words(UiTextTools.Localize("base.chat.report_placeholder"));
        // Limits the player's reason to 200 characters while it is typed, so the report needs no
        // shortening afterwards.
        box.m_reasonInputField.CharacterLimit = longest;
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        box.m_cancelButton = Answer(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
        box.m_confirmButton = Answer(foot, ButtonKind.Red, "base.chat.menu_report");
    });

    public static UiMissedNotificationsMessageBox MissedNotifications(SceneObject layer) => Build<UiMissedNotificationsMessageBox>(layer,
        "base.notifications.missed_title", (box, panel) =>
    {
        var rows = panel.Content.Column(Theme.Tight, name: "Reminders");
        // Serves as the list's entry, as in SelectLanguage, but with title and text stacked in a
        // column of their own. That column, not the single texts, is marked flexible beside the
        // icon.
        var row = rows.EntryRow<UiMissedNotificationEntry>(Theme.Row72);
        row.m_image = row.SceneObject.Icon("symbol/info", Theme.Button);
        var texts = row.SceneObject.Column(gap: 0, name: "Texts");
        texts.Flexible();
        row.m_title = texts.Text("", Theme.Value, name: "Title");
        row.m_text = texts.Text("", Theme.Label, name: "Text");
        box.m_list = rows.Add<UiMissedNotificationList>(l => l.m_entry = row);
    });

    /// <summary>
    /// The object is switched off before the component is added, and fill runs inside the Add
    /// callback, because a box may use its fields as soon as it wakes: UISelectLanguageMessageBox
    /// subscribes to m_languages in OnWake. Animator and click catcher are assigned before fill,
    /// which gets only the panel.
    /// </summary>
    static T Build<T>(SceneObject layer, string titleKey, Action<T, PanelPart> fill) where T : UiSpecialMessageBox, new()
    {
        var o = layer.Box(typeof(T).Name);
        o.SetActive(false);
        var frame = BoxFrame.Build(o, UiTextTools.Localize(titleKey));
        return o.Add<T>(box =>
        {
            box.m_openCloseAnimator = frame.Animator;
            box.m_clickCatcher = frame.Beside;
            fill(box, frame.Panel);
        });
    }

    /// <summary>
    /// Returns the UiButton that is added to the new button's object, since the boxes' fields hold
    /// that type and not the plain button.
    /// </summary>
    static UiButton Answer(SceneObject foot, ButtonKind kind, string captionKey)
    {
        var answer = foot.Button(kind, UiTextTools.Localize(captionKey), height: Theme.FootButton);
        answer.SceneObject.Share();
        return answer.Add<UiButton>();
    }

    static UiStarButton Star(SceneObject line, float size)
    {
        var picture = line.Icon("symbol/star", size);
        // The icon's parent carries the button, the style selector and the star component; the
        // picture itself is only the target that the styles colour.
        var star = picture.Transform.Parent!.SceneObject;
        star.Add<EmptyGraphic>();
        star.Add<Button>();
        var button = star.Add<UiButton>();
        // Both styles colour the same picture: white faded to 0.2 is the normal state, full white
        // the selected one.
        UiImageStyle dark = new() { Color = Color.White.Faded(0.2f) }, lit = new() { Color = Color.White };
        var style = star.Add<UiStyleSelector>(s =>
        {
            s.m_target = picture.Skin();
            s.m_styles = new(dark, Selected: lit);
        });
        return star.Add<UiStarButton>(s =>
        {
            s.m_button = button;
            s.m_styleSelector = style;
        });
    }
}
