/*
 * Builds the object tree of the options dialog and connects it to the components that run it. Fill
 * creates the panel and gives UiOptionsDialog its title, its sections by mode, and the texts for
 * server and version. The Add methods for the sections each build one column under the shared
 * content and return it. Buttons that open a message box, a page or a further section are made by
 * LeadTo, which stores the action for the click, while the account buttons are handed to
 * UiLinkedAccount without one.
 */
using Tarvenor.Frame.Options;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Menus;

namespace Tarvenor.Ui.Screens.Preferences;

/// <summary>Builds the sections of the options dialog, of which one is visible at a time.</summary>
[SceneBuilder("Dialog.Options")]
sealed class OptionsScene : DialogScene
{
    /// <summary>
    /// Gives one toggle per entry, in this order. The caption's key contains the enum name, as in
    /// base.options.SoundFx, so a new or renamed option needs a matching text.
    /// </summary>
    static readonly OptionsModel.Option[] s_options =
    [
        OptionsModel.Option.SoundFx, OptionsModel.Option.Music, OptionsModel.Option.NotificationGroupIngameAll,
        OptionsModel.Option.HighQuality, OptionsModel.Option.Shadows, OptionsModel.Option.SaveBattery,
    ];

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var panel = screen.QuestionPanel(UiTextTools.GetActionText(UiActionButtonType.Settings));
        var content = panel.Content;
        screen.Add<UiOptionsDialog>(view =>
        {
            view.m_dialog = dialog;
            view.m_title = panel.Title;
            // The entries are evaluated from top to bottom, and each call adds its column to the
            // content. Changing their order therefore also changes the order of the columns in the
            // panel.
            view.m_sections =
            [
                new(OptionsSectionMode.Account, AddAccount(content)),
                new(OptionsSectionMode.Options, AddOptions(content, view)),
                new(OptionsSectionMode.ContactUs, AddContact(content)),
                new(OptionsSectionMode.Legal, AddLegal(content)),
                new(OptionsSectionMode.SocialMedia, AddSocialMedia(content)),
            ];
            // Created after the sections and left out of m_sections, so it does not belong to any
            // one mode.
            var facts = content.Column(0, name: "Facts");
            view.m_serverName = facts.Text("", Theme.Label, Align.MiddleCenter, "Server");
            view.m_clientVersion = facts.Text("", Theme.Label, Align.MiddleCenter, "Version");
        });
    }

    static SceneObject AddAccount(SceneObject content)
    {
        var section = content.Column(name: "Account");
        section.Add<UiLinkedAccount>(account =>
        {
            // This state is a column because it holds two texts, the notice and the mail address.
            // The other two states are a single text each, so the text's own object serves as the
            // state.
            account.m_stateLoggedIn = section.Column(name: "Linked");
            account.m_stateLoggedIn.Lines(UiTextTools.Localize("base.options.account_linked"), Theme.Body, most: 3);
            account.m_mail = account.m_stateLoggedIn.Text("", Theme.Value, Align.MiddleCenter, "Mail");
            account.m_stateLoggedOut = section.Lines(UiTextTools.Localize("base.options.account_not_linked"), Theme.Body, most: 4).SceneObject;
            account.m_noSignIn = section.Lines(UiTextTools.Localize("base.options.account_no_sign_in"), Theme.Body, most: 4).SceneObject;
            // Both buttons are children of the section and not of a state, so switching a state's
            // object off does not hide them.
            account.m_btConnect = Button(section, ButtonKind.Green, "base.options.connect");
            account.m_btDisconnect = Button(section, ButtonKind.Red, "base.options.disconnect");
        });
        return section;
    }

    static SceneObject AddOptions(SceneObject content, UiOptionsDialog view)
    {
        var section = content.Column(name: "Options");
        foreach (var option in s_options)
        {
            var toggle = section.Toggle(UiTextTools.Localize($"base.options.{option}"));
            // The loop variable is new in each pass, so each toggle's callback captures its own
            // option.
            toggle.Add<UiOptionsToggle>(t =>
            {
                t.m_option = option;
                t.m_toggle = toggle;
            });
        }
        var more = section.Shares(Theme.Button, name: "More");
        LeadTo(more, "base.more_options.language", boxes => boxes.ShowSelectLanguageMessageBox());
        // The view is used only at the click. It must not be asked for a section here, because
        // m_sections is assigned after all the sections have been built.
        LeadTo(more, "base.options.section_ContactUs", _ => view.ShowFurtherSection(OptionsSectionMode.ContactUs));
        LeadTo(more, "base.options.section_SocialMedia", _ => view.ShowFurtherSection(OptionsSectionMode.SocialMedia));
        return section;
    }

    static SceneObject AddContact(SceneObject content)
    {
        var section = content.Column(name: "Contact");
        section.Lines(UiTextTools.Localize("base.options.contact_description"), Theme.Body, most: 4);
        // Contact gets the support and privacy buttons, whereas the legal section passes false and
        // gets privacy alone.
        AddPages(section, supports: true);
        return section;
    }

    static SceneObject AddLegal(SceneObject content)
    {
        var section = content.Column(name: "Legal");
        section.Lines(UiTextTools.Localize("base.options.legal_description"), Theme.Body, most: 6);
        AddPages(section, supports: false);
        return section;
    }

    static SceneObject AddSocialMedia(SceneObject content)
    {
        var section = content.Column(name: "Community");
        section.Lines(UiTextTools.Localize("base.options.community_description"), Theme.Body, most: 4);
        LeadTo(section.Shares(Theme.Button, name: "Ways"), "base.more_options.share", boxes => boxes.ShowSharingMessageBox());
        return section;
    }

    static void AddPages(SceneObject section, bool supports)
    {
        var ways = section.Shares(Theme.Button, name: "Pages");
        // The manager is looked up at the click and not while building, so it may be set later.
        // While it is null, the click opens nothing.
        if (supports) LeadTo(ways, "base.more_options.support", _ => UiView.SupportToolManager?.OpenSupportPage());
        LeadTo(ways, "base.more_options.privacy", _ => UiView.SupportToolManager?.OpenPrivacyPage());
    }

    /// <summary>
    /// Returns the added UiButton component, which the fields of UiLinkedAccount take, and not the
    /// drawn button that it sits on.
    /// </summary>
    static UiButton Button(SceneObject section, ButtonKind kind, string captionKey) =>
        section.Button(kind, UiTextTools.Localize(captionKey), height: Theme.FootButton).Add<UiButton>();

    /// <summary>
    /// Adds a captioned button to the line and stores what its click shows. The action receives the
    /// message box manager; callers that open a page or a section ignore it.
    /// </summary>
    static void LeadTo(SceneObject line, string captionKey, Action<UiMessageBoxManager> show)
    {
        var button = line.Button(ButtonKind.LightBlue, UiTextTools.Localize(captionKey));
        button.SceneObject.Share();
        // Added before UiMessageBoxButton, whose m_button refers to it.
        var control = button.Add<UiButton>();
        button.Add<UiMessageBoxButton>(b =>
        {
            b.m_button = control;
            b.m_show = show;
        });
    }
}
