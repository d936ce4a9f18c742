/*
 * Offers toggles, checks, a row of segments and dropdowns, and reports their changes to the
 * journal through two local functions, one for toggles and one for dropdowns. The closed controls
 * are left without a listener.
 */
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Controls;

[SceneBuilder("Gallery.Choices")]
sealed class ChoicePage() : ControlPage("Choices")
{
    static readonly string[] s_guardians = ["Sphinx", "Ice genie", "Minotaur", "Scarab", "Phoenix", "Hydra", "Anubis", "Golem", "Manticore"];

    protected override void Fill(SceneObject left, SceneObject right, Journal journal)
    {
        left.Section("Each for itself");
        Tell(left.Toggle("Music", on: true), "Music");
        Tell(left.Toggle("Sound"), "Sound");
        Tell(left.Check("Ask again", on: true), "Ask again");
        left.Toggle("Closed", on: true).Interactable = false;
        left.Check("Closed").Interactable = false;

        left.Section("One of them");
        // Each segment is a toggle with a listener of its own, so a move from one to another can
        // log two lines, one off and one on.
        foreach (var choice in left.Segments(0, "World", "Alliance", "Rally").Choices) Tell(choice, choice.Name);

        right.Section("In a list");
        TellDrop(right.Drop("By rank", "By power", "By name"));
        TellDrop(right.Drop(s_guardians));
        right.Drop("Closed").Interactable = false;

        void Tell(Toggle toggle, string name) => toggle.Changed += on => journal.Tell($"{name} is {(on ? "on" : "off")}");
        // The event carries only a position, which is looked up in the dropdown's own options:
        // value 1 in the list of guardians logs "Number 1: Ice genie".
        void TellDrop(Dropdown drop) => drop.Changed += value => journal.Tell($"Number {value}: {drop.Options[value]}");
    }
}
