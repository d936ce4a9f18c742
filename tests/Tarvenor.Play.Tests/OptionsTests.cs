/*
 * Drives the options, account, name and world dialogs by clicks, and checks the outcome in the
 * client, on the server or after a restart. Each test starts in the city without onboarding.
 * OpenMore leads to a page through the menu, Switch clicks one option, and Effects and Switches
 * turn the current state into texts that can be compared before and after a reload. SignOnIs
 * chooses the account that the simulated sign-on returns, and must be repeated after each reload.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Options;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.WorldSelection;
using Tarvenor.Injection;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Preferences;
using Tarvenor.Ui.Screens.Profiles;
using static Tarvenor.Frame.Options.OptionsModel.Option;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the options and the account page with clicks against the real server.</summary>
public sealed class OptionsTests : IDisposable
{
    const string SIGN_IN = "nefer@example.test";

    readonly PlayRig _play = new();

    public OptionsTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Options_take_effect_at_once_and_again_after_a_restart()
    {
        OpenMore("Options", DialogType.Options);
        Assert.Equal("sounds 0 dB, music 0 dB, quality 0, shadows False", Effects);
        Switch(SaveBattery);
        Assert.True(UiView.ToolTip!.IsAskedFor, "Nothing tells why it stays on.");
        // Each click reverses one option. High quality alone accounts for two changes in Effects:
        // quality from 0 to 2, and shadows to True. The notification option appears only in
        // Switches.
        foreach (var option in new[] { SoundFx, Music, NotificationGroupIngameAll, HighQuality }) Switch(option);
        _play.Run(0.5);
        // Switches reads the rows of the open dialog, so it is taken before the reload, and the
        // dialog is opened again before the comparison.
        string switches = Switches, effects = "sounds -80 dB, music -80 dB, quality 2, shadows True";
        Assert.Equal(effects, Effects);
        _play.Reload();
        OpenMore("Options", DialogType.Options);
        Assert.Equal((switches, effects), (Switches, Effects));

        // Shadows can be turned off while quality stays at 2, and the restart must not let the
        // quality bring them back.
        Switch(Shadows);
        _play.Reload();
        Assert.Equal("sounds -80 dB, music -80 dB, quality 2, shadows False", Effects);
    }

    [Fact]
    public void A_linked_account_leads_back_to_the_city_until_it_is_unlinked()
    {
        long player = _play.PlayerId;
        SignOnIs(SIGN_IN);
        OpenMore("Account", DialogType.Options);
        // The server makes the link, but the client never hears of it. The second click must
        // therefore succeed although the link already exists.
        _play.LoseAnswer("account/social_connect");
        _play.Click("Link account");
        _play.Until(() => _play.Sees("No answer"), "told that the city may be linked");
        _play.Click("OK");
        _play.Click("Link account");
        _play.Until(() => _play.Sees(SIGN_IN), "linked");

        _play.Reload();
        Assert.Equal((player, true), (_play.PlayerId, _play.Get<ITvPlayerPrefs>().IsAccountConnectedToGoogle));
        // Needed again, because the reload opens a new rig, which replaces all client settings.
        SignOnIs(SIGN_IN);
        OpenMore("Account", DialogType.Options);
        _play.Click("Remove link");
        _play.Until(() => _play.Sees("Link account"), "unlinked");
        // Looks at the server's table, since the client's button alone would not prove that the
        // link is gone.
        Assert.Empty(_play.Ask(world => world.Table<LinkRow>().All.ToList()));
        _play.Reload();
        Assert.Equal(player, _play.PlayerId);
    }

    [Fact]
    public void A_sign_in_that_belongs_to_another_city_changes_nothing_without_the_players_word()
    {
        // Occupies the sign-in beforehand. The key must be built as the server does it, provider,
        // space and account, or the link would succeed without a question.
        _play.Change(world => world.Table<LinkRow>().Add(4711, $"GOOGLE_PLAY {SIGN_IN}", new() { Device = "another" }));
        SignOnIs(SIGN_IN);
        OpenMore("Account", DialogType.Options);
        _play.Click("Link account");
        _play.Until(() => _play.Sees("This Google account belongs to another city. Do you want to play that city?"), "asked");
        _play.Click("No");
        _play.Run(1);
        Assert.True(_play.Sees("Link account"));
        Assert.False(_play.Get<ITvPlayerPrefs>().IsAccountConnectedToGoogle);
    }

    [Fact]
    public void Every_refusal_of_a_new_name_is_told_and_the_right_one_closes_the_window()
    {
        // A name that really exists on the server, so that it is refused as taken.
        string neighbour = _play.Ask(world => world.Table<PlayerRow>().Get(_play.Server.Get<AccountBook>().OfDevice("neighbour").Account.Player)!.Name);
        UiView.OverlayStack!.Push(OverlayType.ChangeName, null);
        _play.Run(1);
        var dialog = _play.Seen<UiChangeNameDialog>();
        long player = _play.PlayerId;
        // The client still shows the old name, so only the server can know that this one is
        // already in use by the player.
        _play.Change(world => world.Table<PlayerRow>().Edit(player)!.Name = "Renamed");         // on another device
        // The accepted name must come last, because it closes the window. Its empty hint means
        // that no refusal is expected.
        foreach (var (name, hint) in new[]
        {
            ("ab", "The name needs at least 3 characters."), (neighbour, "This name is taken. Try another one."),
            ("Nefer tari", "This name has a character that cannot be used."), (new string('n', 40), "This name cannot be used. Try another one."),
            ("Renamed", "This is already your name."), ("<3Nefertari", ""),
        })
        {
            dialog.m_newDisplayName.Text = name;
            _play.Run(0.5);
            // The dialog has two confirm buttons, one of them for paying with ankhs; the click
            // goes to the one that is shown.
            _play.Rig.Click(dialog.m_confirmButton.SceneObject.ActiveSelf ? dialog.m_confirmButton : dialog.m_confirmWithAnkhsButton.m_button);
            if (_play.Sees("Yes")) _play.Click("Yes");
            // Each hint differs from the one before, so a hint left over from the previous name
            // cannot pass for the new one.
            if (hint != "") _play.Until(() => dialog.m_hint.SceneObject.ActiveInHierarchy && dialog.m_hint.Value == hint, $"told about {name}");
        }
        _play.Until(() => !dialog.SceneObject.ActiveInHierarchy, "done");
        // The opening angle bracket is accepted, but replaced by a similar character.
        Assert.Equal("‹3Nefertari", UiView.Data.PlayerDataProvider.GetName());
    }

    [Fact]
    public void Support_and_privacy_pages_open_in_the_browser()
    {
        OpenMore("Options", DialogType.Options);
        _play.Click("Contact");
        _play.Click("Support");
        // Waiting for the first page before the next click fixes the order in which the addresses
        // are compared.
        _play.Until(() => _play.Rig.OpenedAddresses.Count == 1, "reading");
        _play.Click("Privacy");
        _play.Until(() => _play.Rig.OpenedAddresses.Count == 2, "reading");
        Assert.Equal([$"{_play.Server.Url}/help?language=en_US", $"{_play.Server.Url}/privacy?language=en_US&inline=1"], _play.Rig.OpenedAddresses);
    }

    /// <summary>This server has only one world, so the list of another one is simulated.</summary>
    [Fact]
    public void Another_world_is_entered_after_a_question()
    {
        _play.Get<FeatureFlagModel>().Update(new() { flag = FeatureFlags.MULTI_WORLD_SELECTION, isActive = true });
        OpenMore("Worlds", DialogType.WorldSelection);
        _play.Until(() => _play.Sees("#1 Tarvenor"), "in the only world");
        _play.Click("New worlds");
        _play.WaitFor(DialogType.NewWorldSelection);
        Assert.True(_play.Sees("There is no other world to start in."));

        OpenMore("Worlds", DialogType.WorldSelection);
        // The caption clicked below comes from these values: numeric id 2 and display name Memphis
        // give "#2 Memphis".
        _play.Get<WorldSelectionModel>().UpdateRegisteredWorlds(new()
        {
            worlds = [new() { serverInfo = new() { worldId = "eu2", worldNumericId = 2, worldDisplayName = "Memphis" }, player = new() { name = "Nefer" } }],
        });
        _play.Run(0.5);
        _play.Click("#2 Memphis");
        _play.Until(() => _play.Sees("Go to Memphis?"), "asked");
        _play.Click("Go there");
        // The old world must be left first; otherwise the next condition would already hold in the
        // city where the player still is.
        _play.Until(() => Context.Root == null, "out of this world");
        _play.Until(() => Context.Root != null && _play.Application is { InsideCity: true, InSceneTransition: false }, "in the other");
        Assert.Equal("", _play.Get<ITvPlayerPrefs>().HostToConnect);
    }

    /// <summary>
    /// Read from sound, quality and lights themselves rather than from the dialog, so it also works
    /// while the options are closed. One light that casts shadows is enough for True.
    /// </summary>
    string Effects => $"sounds {GameSounds.GetVolume(GameSounds.Effects)} dB, music {GameSounds.GetVolume(GameSounds.Music)} dB, quality {Quality.Level}, "
        + $"shadows {_play.Rig.FindAll<TvLightSettings>().Any(light => light.m_light.CastShadows)}";

    string Switches => string.Join(' ', _play.Rig.FindAll<UiOptionsToggle>().Select(row => $"{row.m_option}={row.m_toggle.IsOn}"));

    /// <summary>
    /// Single fails if the option has no row or more than one. A second call switches the option
    /// back.
    /// </summary>
    void Switch(OptionsModel.Option option) => _play.Rig.Click(_play.Rig.FindAll<UiOptionsToggle>().Single(row => row.m_option == option).m_toggle);

    static void SignOnIs(string account) => ClientSettings.Current = ClientSettings.Current with { SignOnAccount = account };

    /// <summary>
    /// Closes whatever is open first, so it can be called from within another dialog. Different
    /// entries may lead to the same dialog type, as Options and Account do.
    /// </summary>
    void OpenMore(string entry, DialogType dialog)
    {
        DialogType.MoreOptions.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.MoreOptions);
        _play.Click(entry);
        _play.WaitFor(dialog);
    }
}
