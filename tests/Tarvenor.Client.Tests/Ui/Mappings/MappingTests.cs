/*
 * Tests tables that map keys to values through two parallel lists, where an index joins a key to
 * its value. The cases cover repeated and missing keys, keys used as prefixes of a text, and a
 * table that switches scene objects on and off. Only the last one needs scene objects.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Mappings;

namespace Tarvenor.Client.Tests.Ui.Mappings;

public sealed class MappingTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// For the repeated key A, GetValue takes the last value, 3, while GetIndexOf gives the first
    /// index, 0. Case matters, so "a" gets the table's default 9; GetValueOrDefault prefers the
    /// caller's 7 to that 9.
    /// </summary>
    [Fact]
    public void Doubles_and_gaps()
    {
        var table = new UiMappingScriptableObject<string, int> { m_keyList = ["A", "B", "A"], m_valList = [1, 2, 3], m_optionalDefaultValue = 9 };
        Assert.Equal((3, 2, 9, 7), (table.GetValue("A"), table.GetValue("B"), table.GetValue("a"), table.GetValueOrDefault("C", 7)));
        Assert.Equal((0, -1), (table.GetIndexOf("A"), table.GetIndexOf("C")));
    }

    /// <summary>
    /// The whole text is replaced, not just its prefix. If nothing fits, the text comes back
    /// unchanged along with false.
    /// </summary>
    [Theory]
    [InlineData("ITEM_GOLD_100", true, "gold")]
    [InlineData("ITEM_KEY_1", true, "any")]             // the last matching prefix is used, even if another one is longer
    [InlineData("item_gold_100", false, "item_gold_100")]
    public void The_last_beginning_that_fits_replaces_a_text(string text, bool fits, string result)
    {
        var table = new UiMappingPrefixToString { m_keyList = ["ITEM_KEY_", "ITEM_", "ITEM_GOLD_"], m_valList = ["key", "any", "gold"] };
        Assert.Equal((fits, result), (table.ReplaceIfPrefixFits(text, out string replaced), replaced));
    }

    [Theory]                                            // key, result for A, B, C and the default
    [InlineData("B", "B")]
    [InlineData("D", "default")]
    public void Shows_what_belongs_to_the_key(string key, string shown)
    {
        var parts = new[] { "A", "B", "C", "default" }.Select(name => new SceneObject(name).Transform).ToArray();
        var table = new SceneObject("Table").Add<UiMappingToScenelet<string, Transform>>(t =>
        {
            t.m_keyList = ["A", "B", "C"];
            t.m_valList = parts[..3];
            t.m_optionalDefaultValue = parts[3];
        });
        table.Activate(key, true, true);
        // All four objects start active, so this also proves that Activate switches the other
        // three off.
        Assert.Equal([shown], parts.Where(p => p.SceneObject.ActiveSelf).Select(p => p.Name));
    }
}
