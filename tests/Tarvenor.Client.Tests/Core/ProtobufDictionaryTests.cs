/*
 * Checks when the dictionary and the list give messages back to the response pool. An object must
 * return once when it leaves its container, and not while a container still holds it, since the
 * pool could then hand it out a second time. The tests look into the pool through Pooled, which
 * removes what it finds.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Net;

namespace Tarvenor.Client.Tests.Core;

public class ProtobufDictionaryTests
{
    [Fact]
    public void What_leaves_goes_back_to_the_pool_once()
    {
        using var rig = new FeatureRig();
        TvModel model = rig.Get<FeatureFlagModel>();
        var (flags, others) = (new ProtobufDictionary<int, Resp.FeatureFlag>(model), new ProtobufDictionary<int, Resp.FeatureFlag>(model));
        Resp.FeatureFlag first = new(), second = new(), third = new();
        flags[1] = first;
        flags[1] = first;                               // kept
        Assert.Null(Pooled(rig));
        flags[1] = second;
        Assert.Same(first, Pooled(rig));
        flags[2] = third;
        // The object changes its owner without passing through the pool, so the Clear below
        // returns just the second one.
        flags.MoveEntryTo(2, others);                   // still exists
        flags.Clear();
        Assert.Same(second, Pooled(rig));
        Assert.Null(Pooled(rig));
        Assert.Same(third, others[2]);
    }

    [Fact]
    public void A_list_gives_back_what_leaves_it_and_passes_over_empty_places()
    {
        using var rig = new FeatureRig();
        // The prefilled list has three empty places, so indexes can be assigned at once. Place 1
        // stays empty to the end.
        var list = new ProtobufList<Resp.FeatureFlag>(rig.Get<FeatureFlagModel>(), 3, prefillList: true);
        Resp.FeatureFlag first = new(), second = new(), third = new();
        (list[0], list[0], list[2]) = (first, first, second);
        Assert.Null(Pooled(rig));
        list[0] = third;
        Assert.Same(first, Pooled(rig));
        // The first object left when it was replaced. Removing it again reports false and must not
        // pool it twice.
        Assert.Equal((true, false), (list.Remove(second), list.Remove(first)));
        Assert.Same(second, Pooled(rig));
        // Place 0 holds the third object and the others are empty; the empty ones must not reach
        // the pool.
        list.Clear();
        Assert.Same(third, Pooled(rig));
        Assert.Null(Pooled(rig));
    }

    /// <summary>
    /// Takes one flag out of the pool, so every call changes what the next one sees. Null means
    /// that none is waiting.
    /// </summary>
    static object? Pooled(FeatureRig rig) =>
        rig.Get<ResponseObjectPoolManager>().GetObject(rig.Get<IGameDataFactory>().GetMessageType(new Resp.FeatureFlag())!);
}
