/*
 * Checks the enum cache both ways: listing an enum's integers and names, and turning a name into
 * its value or a value into its name. Each test gets a cache of its own.
 */
using Tarvenor.Core;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Core;

public class EnumValuesCacheTests
{
    readonly EnumValuesCache _cache = new();

    [Fact]
    public void Negative_members_come_last()
    {
        // A plain signed sort would put -1 first. Here it follows 5, and the names keep the same
        // order, so Invalid is the last name.
        Assert.Equal([0, 1, 2, 3, 4, 5, -1], _cache.GetEnumInts<UiAllianceRank>());
        Assert.Equal("Invalid", _cache.GetEnumStrings<UiAllianceRank>()[^1]);
    }

    [Fact]
    public void Unknown_names_and_values_are_refused()
    {
        Assert.Equal(1, _cache.String2Enum<Shr.ResourceName>("ResourceName_GOLD"));
        Assert.Equal("EnumValuesCache.String2Enum: Invalid parameter passed ('GOLD')!",
            Assert.Throws<ArgumentException>(() => _cache.String2Enum<Shr.ResourceName>("GOLD")).Message);
        Assert.Equal("EnumValuesCache.GetEnumStringValue: Invalid parameter passed ('7')!",
            Assert.Throws<ArgumentException>(() => _cache.GetStringValue<UiAllianceRank>(7)).Message);
    }
}
