using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Alliances;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that players can write as soon as a window has opened.</summary>
public sealed class TypingTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void A_window_with_text_fields_takes_what_the_player_types_at_once()
    {
        _play.PlayUntilCity();
        new MapPlayer(_play).Enter();
        List<string> wrong = [];
        foreach (var (window, keys, texts) in new (Enum, string, string)[]
        {
            (DialogType.CreateMail, "Nefer", "Nefer||"),
            (DialogType.JumpToLocation, "30454", "304|54"),
            (DialogType.Chat, "Hello", "Hello"),
            (OverlayType.ChangeName, "Nefer", "Nefer"),
            (AllianceOverlayType.SearchAlliance, "Sca", "Sca"),
            (AllianceOverlayType.CreateAlliance, "Nile", "Nile|"),
        })
        {
            Open(window);
            _play.Run(1);
            _play.Rig.Key(Key.Escape);
            _play.Run(1);
            if (UiView.DialogManager!.HasOpenDialogs || !UiView.OverlayStack!.IsEmpty) wrong.Add($"{window} does not close with Escape");
            Open(window);
            _play.Run(1);
            foreach (char key in keys) _play.Rig.Type($"{key}");
            string found = string.Join('|', _play.Rig.FindAll<InputField>().Where(field => field.SceneObject.ActiveInHierarchy).Select(field => field.Text));
            if (found != texts) wrong.Add($"{window}: {keys} gave {found}");
            UiView.OverlayStack!.PopAll();
            UiView.DialogManager.CloseAll(immediate: true);
        }
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
    }

    static void Open(Enum window)
    {
        if (window is DialogType dialog) dialog.OpenDialog(closeOthers: true);
        else if (window is OverlayType overlay) UiView.OverlayStack!.Push(overlay, null);
        else ((AllianceOverlayType)window).OpenOverlay();
    }
}
