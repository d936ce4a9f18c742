/*
 * Checks how stored options, the machine's performance and the player's activity decide picture
 * quality, frame rate and display sleep. Start builds a fresh binder and model on top of the
 * settings that the rig keeps, so calling it twice in one test acts like a restart. The results
 * are read from global state such as Quality, App and Screen, and _told records the changes that
 * the model announces.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Options;
using Tarvenor.Injection;
using static Tarvenor.Frame.Options.OptionsModel;

namespace Tarvenor.Client.Tests.Frame;

public sealed class OptionsTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly List<string> _told = [];

    public void Dispose() => _rig.Dispose();

    /// <summary>Simulates a start of the program on a machine with the given graphics performance.</summary>
    OptionsModel Start(int machine)
    {
        ClientSettings.Current = new() { Quality = machine };
        var binder = new Binder();
        ((IComponentMapping)new OptionsBindings()).MapModels(binder);
        // The quality settings are initialized before LoadOptions, and the listener is attached
        // before it too, so _told may already hold entries when Start returns.
        binder.Get<TvQualitySettings>().Initialize();
        var options = binder.Get<OptionsModel>();
        options.OptionChanged.AddListener((option, value, on) => _told.Add($"{option} {value}"));
        options.LoadOptions();
        return options;
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    public void Until_the_player_chooses_each_start_looks_at_the_machine_again(int machine, int level)
    {
        var options = Start(machine);
        Assert.Equal(level, Quality.Level);
        Assert.Equal(machine == 2, options.GetOptionBool(Option.HighQuality));
        // The stored -1 marks that the player has not chosen, which is why the second start
        // follows the new machine: 2 becomes 0 and 0 becomes 2.
        Assert.Equal(-1, Settings.GetFloat("HighQuality", 0));
        Assert.Equal(1, Settings.GetFloat("Music", 0));
        Start(2 - machine);
        Assert.Equal(2 - level, Quality.Level);
    }

    [Fact]
    public void The_player_s_choice_holds()
    {
        var options = Start(2);
        options.SetOption(Option.HighQuality, false);
        Assert.Equal(1, Quality.Level);
        options.SetOption(Option.SaveBattery, true);
        options.SetOption(Option.HighQuality, true);
        // Saving battery outranks high quality and holds the level at 0, also after a restart. The
        // choice made meanwhile is kept, so switching the saving off leads to level 2.
        Assert.Equal((0, 30), (Quality.Level, App.TargetFrameRate));
        options = Start(2);
        Assert.Equal(0, Quality.Level);
        options.SetOption(Option.SaveBattery, false);
        Assert.Equal(2, Quality.Level);
    }

    [Theory]
    [InlineData(0.5f, 60, 1)]
    [InlineData(19, 30, 1)]
    [InlineData(21, 15, 0)]
    public void Who_only_looks_needs_fewer_pictures_until_he_moves(float idleSeconds, int rate, int vSync)
    {
        Start(0);
        new SceneObject("saver").Add<EnergySaver>(saver => saver.m_ignoreBatteryChargingState = true);
        // Ten equal steps add up to the idle time. The rows put the first drop, to 30, between 0.5
        // and 19 seconds and the second, to 15 without vertical sync, between 19 and 21.
        _rig.Step(10, idleSeconds / 10);
        Assert.Equal((rate, vSync), (App.TargetFrameRate, App.VSyncCount));

        _rig.MoveTo(new System.Numerics.Vector2(5, 5));
        Assert.Equal((60, 1), (App.TargetFrameRate, App.VSyncCount));
    }

    [Theory]
    [InlineData(300, true, true)]
    [InlineData(300, false, false)]
    [InlineData(900, true, false)]
    public void The_display_stays_on_only_while_somebody_plays(float idleSeconds, bool isInFront, bool staysOn)
    {
        Start(0);
        new SceneObject("saver").Add<EnergySaver>();
        _rig.Step();
        Assert.True(Screen.NeverSleep);
        TestRig.WindowHasFocus = isInFront;
        // With focus the display is still on after 300 seconds and released by 900; without focus
        // 300 are already enough.
        _rig.Step(10, idleSeconds / 10);
        Assert.Equal(staysOn, Screen.NeverSleep);
    }

    [Fact]
    public void Only_changes_are_told()
    {
        var options = Start(2);
        _told.Clear();
        Assert.True(options.SetOption(Option.Music, 0.49f));
        // Setting the same value again succeeds but is not announced. Option.Count is no option,
        // so it is refused with false.
        Assert.True(options.SetOption(Option.Music, 0.49f));
        Assert.False(options.SetOption(Option.Count, 1f));
        Assert.Equal(["Music 0.49"], _told);
        // A value of 0.49 reads as 0 and as false, although it is not zero.
        Assert.Equal((0, false), (options.GetOptionInt(Option.Music), options.GetOptionBool(Option.Music)));
    }
}
