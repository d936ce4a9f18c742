/*
 * Opens dialogs and overlays, types into them key by key, and compares the texts that end up in
 * their fields. Open hides the different ways in which the three kinds of window are opened, and
 * Press turns a character into a key and waits for the game to react. The long test runs a table
 * of windows and collects its failures, so that one run names all rows that are wrong; it clears
 * fields and windows after each row because they share one game.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Alliances;
using Tarvenor.Ui.Screens.Alliances.Overlays;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that players can write as soon as a window has opened, and get on without the mouse.</summary>
public sealed class TypingTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    /// <summary>In the keys, "→" is Tab, "←" Shift and Tab, and "↵" Enter. The texts are those of all fields on the screen afterwards.</summary>
    [Fact]
    public void Keys_lead_through_the_fields_of_a_window()
    {
        _play.PlayUntilCity();
        new MapPlayer(_play).Enter();
        List<string> wrong = [];
        // Fields of one line are replaced when keys lead back to them, while the body of a mail
        // goes on at its end. In "30→54←7", the 7 takes the place of 30, which gives "7|54". In
        // the first mail "Gold" replaces "Peace", but " trade" is added to "Let us". A full
        // coordinate leads on by itself: "30454" becomes "304|54".
        foreach (var (window, keys, texts) in new (Enum, string, string)[]
        {
            (DialogType.CreateMail, "Nefer→Peace→Let us→← trade←Gold", "Nefer|Gold|Let us trade"),
            (DialogType.CreateMail, "Nefer↵Peace↵Let us↵trade", "Nefer|Peace|Let us\ntrade"),
            (DialogType.JumpToLocation, "304→54", "304|54"),
            (DialogType.JumpToLocation, "304↵54", "304|54"),
            (DialogType.JumpToLocation, "30454", "304|54"),
            (DialogType.JumpToLocation, "30→54←7", "7|54"),
            (DialogType.JumpToLocation, "304999↵54", "304|54"),             // no such place
            (DialogType.JumpToLocation, "99954↵↵304", "304|54"),
            (DialogType.CreateBookmark, " ↵↵Oasis→304→54", " Oasis|304|54"),
            (DialogType.Chat, "Hello↵again", "again"),
            (OverlayType.ChangeName, "ab↵c", "abc"),
            (AllianceOverlayType.SearchAlliance, "S↵c", "Sc"),
            (AllianceOverlayType.CreateAlliance, "Nile→NIL", "Nile|NIL"),
            (AllianceOverlayType.CreateAlliance, "Nile↵NIL", "Nile|NIL"),
            (AllianceOverlayType.CreateAlliance, "N↵NIL↵ile", "Nile|NIL"),          // too short, so that nothing asks for ankhs yet
        })
        {
            // The first opening serves to check Escape, and the second one the keys.
            Open(window);
            _play.Run(1);
            _play.Rig.Key(Key.Escape);
            _play.Run(1);
            if (UiView.DialogManager!.HasOpenDialogs || !UiView.OverlayStack!.IsEmpty) wrong.Add($"{window} does not close with Escape");
            Open(window);
            _play.Run(1);
            foreach (char key in keys) Press(key);
            // Hidden windows may keep their fields, so those that are not active are left out. The
            // expected texts follow the order in which the rest are found.
            var fields = _play.Rig.FindAll<InputField>().Where(field => field.SceneObject.ActiveInHierarchy).ToList();
            string found = string.Join('|', fields.Select(field => field.Text));
            if (found != texts) wrong.Add($"{window}: {keys} gave {found}");
            foreach (var field in fields) field.Text = "";          // a mail that was begun would come back
            UiView.OverlayStack!.PopAll();
            UiView.DialogManager.CloseAll(immediate: true);
        }
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
    }

    [Fact]
    public void Whoever_refuses_the_price_goes_on_writing()
    {
        _play.PlayUntilCity();
        Open(AllianceOverlayType.CreateAlliance);
        _play.Run(1);
        foreach (char key in "Nile→NIL") Press(key);
        _play.Rig.Click(_play.Seen<UiAllianceOverlay>().m_confirmWithCostButton.m_button);
        _play.Click("No");
        _play.Run(1);
        // Typed without clicking the field first. "NILE" shows that the focus came back with the
        // caret at the end; had the text been selected, "E" alone would be left.
        _play.Rig.Type("E");
        Assert.Equal("NILE", _play.Seen<UiAllianceOverlayDialogCreate>().m_tagInputField.Text);
    }

    /// <summary>
    /// Takes any Enum, so that one table can mix the types. A value of a type other than these
    /// three ends in an InvalidCastException.
    /// </summary>
    static void Open(Enum window)
    {
        if (window is DialogType dialog) dialog.OpenDialog(closeOthers: true);
        else if (window is OverlayType overlay) UiView.OverlayStack!.Push(overlay, null);
        else ((AllianceOverlayType)window).OpenOverlay();
    }

    /// <summary>
    /// Characters other than the three signs are typed as they are, so a table row cannot contain a
    /// sign as text.
    /// </summary>
    void Press(char key)
    {
        if (key == '→') _play.Rig.Key(Key.Tab);
        else if (key == '←') _play.Rig.Key(Key.Tab, shift: true);
        else if (key == '↵') _play.Rig.Key(Key.Enter);
        else _play.Rig.Type($"{key}");
        _play.Run(key == '↵' ? 0.6 : 0.1);          // a notice takes no Enter before the player has seen it
    }
}
