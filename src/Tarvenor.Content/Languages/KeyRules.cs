/*
 * Compares the English keys with the tables in the text folder and with rules built into the code.
 * Check collects the keys in a set, and its local function Need reports a fault for every
 * condition that isn't met, so one run lists all problems. CheckPartner uses the same function for
 * keys whose name depends on another key.
 */
using System.Text.RegularExpressions;

namespace Tarvenor.Content.Languages;

/// <summary>Checks that all required texts exist. Only English is checked, because missing texts in other languages are taken from there.</summary>
sealed partial class KeyRules(string folder, TextRules texts)
{
    public void Check(LanguageTexts english, Action<string> fault)
    {
        var keys = english.Forms.Keys.ToHashSet();
        void Need(bool there, string key, string what)
        {
            if (!there) fault($"{key}: {what}");
        }

        foreach (var same in keys.GroupBy(k => poSerializer.Key.Hash(k)).Where(g => g.Count() > 1)) fault($"{string.Join(" and ", same)} have the same hash");
        foreach (var filled in texts.Filled) Need(keys.Any(key => KeyTable.Fits(filled.Keys, key)), filled.Keys, "no such text");
        // The '*' of the first column is replaced by each member of the second: "a.*" with "b c"
        // requires a.b and a.c.
        foreach (string[] family in KeyTable.Read(folder, "members.tsv"))
            foreach (string member in family[1].Split(' '))
                Need(keys.Contains(family[0].Replace("*", member)), family[0].Replace("*", member), "missing member");
        foreach (string[] named in KeyTable.Read(folder, "literal-keys.txt")) Need(keys.Contains(named[0]), named[0], "missing, the code names it");

        // With n hints, the numbers 000 to n - 1 must exist. If there are 000, 001 and 003, the
        // count is 3 and hint002 is reported.
        int hints = keys.Count(key => Hint().IsMatch(key));
        for (int i = 0; i < hints; i++) Need(keys.Contains($"base.hints.hint{i:000}"), $"base.hints.hint{i:000}", "the numbers must have no gap");
        foreach (string key in keys) CheckPartner(key, Need, keys);
    }

    static void CheckPartner(string key, Action<bool, string, string> need, HashSet<string> keys)
    {
        int dot = key.LastIndexOf('.');
        if (dot < 0) return;
        string name = key[(dot + 1)..];
        switch (key[..dot])
        {
            case "base.itemnames": need(name == name.ToUpperInvariant(), key, "must be written in capitals"); break;
            case "base.itemdescriptions": need(keys.Contains($"base.itemnames.{name.ToUpperInvariant()}"), key, "describes an item without a name"); break;
            // The part after the last underscore is cut off, so "x_2" needs a description for "x".
            // Without an underscore, LastIndexOf returns -1, and Math.Max keeps the range valid.
            case "base.divine_powers":
                need(keys.Contains($"base.divine_powers_descriptions.{name[..Math.Max(0, name.LastIndexOf('_'))]}"),
                key, "a power without a description"); break;
        }
    }

    [GeneratedRegex(@"^base\.hints\.hint\d+$")]
    private static partial Regex Hint();
}
