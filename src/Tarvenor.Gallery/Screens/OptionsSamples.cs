/*
 * Shows the sections of the options window. The base Choose reads the virtual Section and selects
 * that page, so a simple variant overrides just the property. The account variants also override
 * Choose and add sign-on data after the base call.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Prefs;
using Tarvenor.Gallery.Samples;
using Tarvenor.Services.SignOns;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Preferences;
using Tarvenor.Ui.Widgets.Menus;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Options")]
class OptionsSample : WindowSample<OptionsScene>
{
    /// <summary>
    /// Read while Choose runs, before the window opens; an override must therefore not depend on
    /// the window.
    /// </summary>
    protected virtual OptionsSectionMode Section => OptionsSectionMode.Options;

    protected override void Choose()
    {
        UiView.SelectionModel.SelectedOptionsSection = Section;
        Get<LoginModel>().HostName = "eu1.example.org";
    }
}

/// <summary>Where no provider can sign the player in.</summary>
[SceneBuilder("Dialog.Options.Account")]
class AccountSectionSample : OptionsSample
{
    protected override OptionsSectionMode Section => OptionsSectionMode.Account;
}

[SceneBuilder("Dialog.Options.NotLinked")]
sealed class NotLinkedAccountSample : AccountSectionSample
{
    protected override void Choose()
    {
        base.Choose();
        // The with expression copies the current settings and changes the account alone, so the
        // other settings keep their values.
        ClientSettings.Current = ClientSettings.Current with { SignOnAccount = "neferu@example.org" };
        // Supplies a sign-on service, which the plain account sample goes without.
        SingleSignOnManager.Initialize(new SingleSignOnService());
    }
}

[SceneBuilder("Dialog.Options.Linked")]
sealed class LinkedAccountSample : AccountSectionSample
{
    protected override void Choose()
    {
        base.Choose();
        // The chained assignment stores the same text as both id and email, which is enough for
        // the account to count as linked.
        Get<ITvPlayerPrefs>().GoogleAccountId = Get<ITvPlayerPrefs>().GoogleAccountEmail = "neferu@example.org";
    }
}

[SceneBuilder("Dialog.Options.Contact")]
sealed class ContactSample : OptionsSample
{
    protected override OptionsSectionMode Section => OptionsSectionMode.ContactUs;
}

[SceneBuilder("Dialog.Options.Legal")]
sealed class LegalSample : OptionsSample
{
    protected override OptionsSectionMode Section => OptionsSectionMode.Legal;
}

[SceneBuilder("Dialog.Options.Community")]
sealed class CommunitySample : OptionsSample
{
    protected override OptionsSectionMode Section => OptionsSectionMode.SocialMedia;
}
