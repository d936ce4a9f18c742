using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class ButtonTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly UiButton _button;
    readonly List<string> _journal = [];

    public ButtonTests()
    {
        new SceneObject("Events").Add<EventSystem>();
        var canvas = new SceneObject("Canvas", rect: true);
        canvas.Add<Canvas>();
        canvas.Add<Raycaster>();
        _button = canvas.Button(ButtonKind.Green, "Send").Add<UiButton>(b => b.m_isSubmitButton = true);
        _button.SetClickCallback(Note("click"));
        _button.SetCooldownRunningCallback(Note("too early"));
        _rig.Step();
    }

    public void Dispose() => _rig.Dispose();

    UiButton.CbClick Note(string what) => _ =>
    {
        _journal.Add(what);
        return true;
    };

    [Fact]
    public void Nothing_is_sent_twice_in_a_hurry()
    {
        _rig.Click(_button);
        _rig.Click(_button);
        _rig.Step(40);
        _rig.Click(_button);
        Assert.Equal(["click", "too early", "click"], _journal);
    }

    [Fact]
    public void One_that_is_not_enabled_looks_so_and_calls_nobody()
    {
        _button.SetEnabled(false);
        _rig.Click(_button);
        Assert.False(_button.PerformClick());
        Assert.Empty(_journal);
        Assert.True(_button.Get<ButtonPart>()!.Closed);
        Assert.True(_button.Button!.Interactable);
    }
}
