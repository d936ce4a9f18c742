/*
 * Fills a page with three columns of texts that are hard to draw. Languages and the kinds run
 * through tables, so a new row in a table is enough to show a new case. The markup samples go
 * through Rich, which switches markup on for a single text, and Hard gathers overlong words, rare
 * letters and alignments.
 */
using Tarvenor.Gallery.Kit;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Texts;

/// <summary>Everything that a text has to bear: all languages, markup, words that are too long, letters that no font has.</summary>
[SceneBuilder("Gallery.Texts")]
sealed class TextPage() : KitPage("Texts")
{
    /// <summary>The same sentence, with the letters that only this language has.</summary>
    static readonly (string Language, string Text)[] s_languages =
    [
        ("English", "The barracks train 1,200 archers in 2 hours."),
        ("Deutsch", "Die Kaserne bildet in 2 Stunden 1.200 Bogenschützen aus. Größe, Öl, Übung"),
        ("Français", "La caserne forme 1 200 archers en 2 heures. Où ça ? Cœur, naïf, Noël"),
        ("Español", "¿Cuántos arqueros? El cuartel entrena 1.200 en 2 horas. ¡Mañana!"),
        ("Italiano", "La caserma addestra 1.200 arcieri in 2 ore. Perché, città, più"),
        ("Polski", "Koszary szkolą 1 200 łuczników w 2 godziny. Zażółć gęślą jaźń"),
        ("Português", "O quartel treina 1.200 arqueiros em 2 horas. Ação, pães, avó"),
        ("Русский", "Казармы обучают 1 200 лучников за 2 часа. Съешь ещё этих булок"),
        ("Čeština", "Kasárna vycvičí 1 200 lučištníků za 2 hodiny. Příliš žluťoučký kůň"),
    ];

    /// <summary>
    /// The name is also the text that gets drawn, which is why the entry for values carries digits.
    /// </summary>
    static readonly (string Name, TextKind Kind)[] s_kinds =
    [
        ("Title", Theme.Title), ("Subtitle", Theme.Subtitle), ("Heading", Theme.Heading), ("Value 1,234,567", Theme.Value), ("Body", Theme.Body),
        ("Quiet", Theme.Quiet), ("Strong", Theme.Strong), ("Small", Theme.Small), ("Label", Theme.Label),
    ];

    /// <summary>
    /// Has no space to break at, so a line that is too narrow can't be saved by wrapping between
    /// words.
    /// </summary>
    const string LONG_WORD = "Donaudampfschifffahrtsgesellschaftskapitänsmützenabzeichen";

    protected override void Fill(SceneObject page)
    {
        var columns = page.Shares(944, Theme.Pad);
        Languages(columns.Column(Theme.Tight).Share());
        MarkupAndKinds(columns.Column(Theme.Tight).Share());
        Hard(columns.Column(Theme.Tight).Share());
    }

    static void Languages(SceneObject column)
    {
        column.Section("Nine languages");
        foreach (var (language, text) in s_languages)
        {
            column.Text(language, Theme.Label);
            column.Lines(text, Theme.Body);
        }
    }

    static void MarkupAndKinds(SceneObject column)
    {
        column.Section("Kinds");
        foreach (var (name, kind) in s_kinds) column.Text(name, kind);
        column.Section("Markup");
        Rich(column, "<b>Bold</b>, <i>slanted</i>, <b><i>both</i></b> and plain");
        Rich(column, "<color=#7BE08F>+1,850</color> power, <color=#FF8A80>−5</color> speed");
        Rich(column, "<size=36>Large</size> and <size=16>small</size> on one line");
        // Mixes a tag that should show as plain text, a bold tag that is never closed, and bare
        // angle brackets that are no tags.
        Rich(column, "Not ours: <u>tag</u>, <b>left open, 3 < 4 > 2");
        column.Section("What players write stays as it is");
        // Uses column.Text and not Rich, so markup is not switched on; with Rich the size tag
        // could take effect.
        column.Text("<size=300>Hello</size>", Theme.Body);
    }

    static void Hard(SceneObject column)
    {
        column.Section("Too long for its place");
        column.Text($"One line: {LONG_WORD}", Theme.Heading);
        // Lines is used here where the text above uses Text, so the same word is tried in both
        // ways of laying out.
        column.Lines($"Two lines: {LONG_WORD} and then some more words that have no room here at all", Theme.Body);
        column.Button(ButtonKind.Green, "Forschungsbeschleunigung kaufen und anwenden");
        var narrow = column.Shares(Theme.Button);
        // The three buttons split one column's width between them, which leaves little room for
        // the longer captions.
        foreach (string caption in new[] { "Verbessern", "Zurücksetzen", "Abbrechen" }) narrow.Button(ButtonKind.LightBlue, caption).SceneObject.Share();

        column.Section("Letters from other fonts, and from none");
        column.Text("Signs: → ★ ☀ ⚔ ∑ √ ≤ ½ № €", Theme.Body);
        column.Text("Emoji: 😀 🔥 🏰 👍🏽 🇩🇪", Theme.Body);
        column.Text("Missing: 漢字 한국어 ก", Theme.Body);

        column.Section("Where it stands");
        var box = column.Card().Sized(height: 136);
        // The labels lie on top of one another, each stretched over the whole card, so only the
        // alignment decides where a word stands. A new Align value appears here by itself, and its
        // word must find a free spot.
        foreach (var align in Enum.GetValues<Align>())
            box.Text(align.ToString(), Theme.Small, align).SceneObject.Free().Rect!.Stretch(Theme.Gap, Theme.Tight, Theme.Gap, Theme.Tight);
    }

    /// <summary>
    /// Markup is turned on after the text is made, for this one text only.
    /// </summary>
    static void Rich(SceneObject column, string text) => column.Text(text, Theme.Body).RichText = true;
}
