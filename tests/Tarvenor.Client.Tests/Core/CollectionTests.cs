/*
 * Pins down the edge cases of the collection and delegate helpers: empty input, missing or
 * duplicate keys, equal elements and the moment at which arguments are taken. The tests are
 * independent of each other, but several carry one list or map through a chain of calls, so the
 * order of their lines matters.
 */
using Tarvenor.Core;

namespace Tarvenor.Client.Tests.Core;

public sealed class CollectionTests
{
    /// <summary>
    /// A ring of size 4 holds three values, so after adding 1 to 6 it keeps 4, 5 and 6. Size 1
    /// leaves no room at all.
    /// </summary>
    [Theory]
    [InlineData(1, 3, "")]
    [InlineData(4, 2, "12")]
    [InlineData(4, 6, "456")]
    public void A_ring_keeps_the_latest_values_and_one_slot_free(int size, int added, string kept)
    {
        var ring = new RingBuffer<int>(size);
        for (int i = 1; i <= added; i++) ring.Add(i);
        Assert.Equal((kept, kept == ""), (string.Concat(Enumerable.Range(0, ring.Count).Select(i => ring[i])), ring.IsEmpty));
        ring.Clear();
        // The sum over the underlying data shows that Clear also wipes the stored values, not just
        // the count.
        Assert.Equal((0, 0), (ring.Count, ring.GetData().Sum()));
    }

    [Fact]
    public void A_key_stays_without_values()
    {
        var map = new MultiMap<string, int>();
        map.Add("a", 1);
        // The calls run from left to right: an unknown key, a hit, then the same value once it is
        // gone.
        Assert.Equal((false, true, false), (map.Remove("b", 1), map.Remove("a", 1), map.Remove("a", 1)));
        // Reading a missing key creates it, which is why "c" appears among the keys below, whereas
        // the failed removal of "b" left none.
        Assert.Empty(map["c"]);
        Assert.Equal(["a", "c"], map.Keys);
    }

    [Fact]
    public void Maps_are_compared_copied_and_written()
    {
        Dictionary<int, string> map = new() { [1] = "a", [2] = "b" }, target = new() { [2] = "b" };
        Assert.False(map.EqualsTo(target) || map.EqualsTo(null) || target.EqualsTo(new() { [2] = "c" }) || target.EqualsTo(new() { [3] = "b" }));
        // Key 2 is in both maps, so the copy throws, but only after key 1 has gone over. That
        // partial copy makes the maps equal in the next line.
        Assert.Throws<ArgumentException>(() => map.CopyTo(target));
        Assert.True(map.EqualsTo(target));
        Assert.Equal("1:a;2:b;", map.ToCommaSeperatedString());
    }

    [Fact]
    public void Lists_are_taken_apart()
    {
        List<int> list = [1, 2, 3, 4, 5, 6, 7], odd = [99];
        List<string> texts = ["old"];
        Assert.Equal([[1, 2, 3], [4, 5, 6], [7]], list.Split(3));
        Assert.Empty(list.Split(0));
        list.Filter(n => n % 2 == 1, odd);
        // The earlier 99 is missing from the result, so Filter empties its target first.
        Assert.Equal(1357, odd.Reduce((n, sum) => sum * 10 + n, 0));
        Assert.Equal((7, 1, 0), (odd.Pop(), odd.Shift(), new List<int>().Pop()));
        // After Pop and Shift the list is 3, 5. Index 3 lies beyond its end, so the gap is filled
        // with 0 to give 3, 5, 0, 9; index 0 exists, so the next call overwrites the 3.
        odd.InsertAndExtend(3, 9);
        odd.InsertAndExtend(0, 8);
        odd.Map(n => $"{n}", texts);
        Assert.Equal(["8", "5", "0", "9"], texts);
    }

    [Fact]
    public void Equal_ones_keep_their_order()
    {
        List<string> list = [.. Enumerable.Range(0, 40).Select(i => $"{"cab"[i % 3]}{i}")], sorted = [.. list.OrderBy(text => text[0])];
        // Only the first letters are compared, so about a third of the items tie with one another.
        // OrderBy is stable and provides the expected order.
        list.StableSort((a, b) => a[0] - b[0]);
        Assert.Equal(sorted, list);
    }

    [Fact]
    public void Empty_arrays_merge_to_none()
    {
        Assert.Null(ArrayExtensions.Merge<int>([], []));
        Assert.Equal([1, 2, 3], ArrayExtensions.Merge<int>([1, 2], [], [3])!);
    }

    [Fact]
    public void Fixed_arguments_are_those_of_the_moment_and_come_last()
    {
        List<string> calls = [];
        string Join(int a, int b, int c, int d)
        {
            calls.Add($"{a}{b}{c}{d}");
            return "";
        }
        int last = 4;
        var action = MethodUtils.ToOneParameterAction<int, int, int, int, string>(Join, 2, 3, last);
        // Raised after the action was made, and still the call receives 4: the value was copied,
        // not the variable.
        last++;
        action(1);
        Assert.Equal(["1234"], calls);

        var progress = new Closure<float, float>();
        // The delegate is taken before Reset and stays valid, running whatever function was set
        // last. The result is 0.1 until then, and 0.5 + 1 * 0.25 = 0.75 afterwards.
        Action<float> report = progress.Execute;
        progress.Reset(MethodUtils.ToOneParameterFunc((float part, float from, float share) => from + part * share, 0.5f, 0.25f), 0.1f);
        Assert.Equal(0.1f, progress.GetResult());
        report(1);
        Assert.Equal(0.75f, progress.GetResult());
    }
}
