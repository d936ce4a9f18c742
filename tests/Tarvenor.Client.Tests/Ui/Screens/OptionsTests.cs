/*
 * Drives the options dialog in a test rig and checks how its switches, the stored options and the
 * quality level affect each other. The constructor loads the dialog, lets it run, and only then
 * initialises the quality settings and loads the options. Tests then change options either through
 * Switch, which clicks like a player, or through SetOption on the model, and read the result from
 * On or Quality.Level.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Options;
using Tarvenor.Injection;
using Tarvenor.Ui.Screens.Preferences;
using static Tarvenor.Frame.Options.OptionsModel.Option;

namespace Tarvenor.Client.Tests.Ui.Screens;

public sealed class OptionsTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public OptionsTests()
    {
        _rig.Load("Dialog.Options");
        _rig.Step(30);
        Get<TvQualitySettings>().Initialize();
        Get<OptionsModel>().LoadOptions();
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The exclamation mark only quiets the compiler: a call while Context.Root is null throws.
    /// </summary>
    static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();

    [Fact]
    public void Switches_about_quality_follow_each_other_and_sounds_stand_alone()
    {
        Switch(SaveBattery, to: true);
        Assert.Equal("SoundFx Music NotificationGroupIngameAll SaveBattery", On);
        Switch(HighQuality, to: true);
        Assert.Equal("SoundFx Music NotificationGroupIngameAll HighQuality Shadows", On);
        // Neither click may disturb the rest: HighQuality stays on without Shadows.
        Switch(Music, to: false);
        Switch(Shadows, to: false);
        Assert.Equal("SoundFx NotificationGroupIngameAll HighQuality", On);
        Assert.False(Get<OptionsModel>().GetOptionBool(Music));
    }

    [Fact]
    public void A_quality_from_the_command_line_holds_over_the_stored_choice_until_the_player_switches()
    {
        Switch(SaveBattery, to: true);
        ClientSettings.Current = ClientSettings.Current with { ForcedQuality = QualityDetection.Q_LOW };
        // SetOption bypasses the toggles, and the forced level must survive it. The later Switch
        // clicks only if the HighQuality row is still off.
        Get<OptionsModel>().SetOption(SaveBattery, false);
        Get<OptionsModel>().SetOption(HighQuality, true);
        _rig.Step(2);
        Assert.Equal(QualityDetection.Q_LOW, Quality.Level);
        Switch(HighQuality, to: true);
        Assert.Equal(QualityDetection.Q_HIGH, Quality.Level);
    }

    [Fact]
    public void All_switches_show_the_quality_that_replaces_the_one_from_the_command_line()
    {
        ClientSettings.Current = ClientSettings.Current with { Quality = QualityDetection.Q_HIGH, ForcedQuality = QualityDetection.Q_LOW };
        Get<OptionsModel>().SetOption(HighQuality, true);
        Get<OptionsModel>().SetOption(SaveBattery, false);
        _rig.Step(60);
        // Only SaveBattery is switched here, yet HighQuality and Shadows must show as on too.
        Switch(SaveBattery, to: false);
        Assert.Equal("SoundFx Music NotificationGroupIngameAll HighQuality Shadows", On);
    }

    [Fact]
    public void Without_a_graphics_card_only_high_quality_ends_the_saving_of_power()
    {
        // The second round shows that a refused attempt leaves nothing behind that would let the
        // next one succeed.
        for (int i = 0; i < 2; i++)
        {
            _rig.Step(60);
            Switch(SaveBattery, to: false);
            Assert.Equal("SoundFx Music NotificationGroupIngameAll SaveBattery", On);
        }
        Switch(HighQuality, to: true);
        Assert.Equal("SoundFx Music NotificationGroupIngameAll HighQuality Shadows", On);
        Switch(SaveBattery, to: true);
        Assert.Equal("SoundFx Music NotificationGroupIngameAll SaveBattery", On);
    }

    /// <summary>
    /// The names follow the order in which the rig finds the rows, and the expected texts rely on
    /// that order.
    /// </summary>
    string On => string.Join(' ', _rig.FindAll<UiOptionsToggle>().Where(row => row.m_toggle.IsOn).Select(row => row.m_option));

    void Switch(OptionsModel.Option option, bool to)
    {
        // Single throws unless exactly one row has the option. A click flips the toggle, so one
        // that already has the wanted value must be left alone.
        var toggle = _rig.FindAll<UiOptionsToggle>().Single(row => row.m_option == option).m_toggle;
        if (toggle.IsOn != to) _rig.Click(toggle);
        _rig.Step(2);
    }
}
