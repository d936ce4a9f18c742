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
        flags[1] = first;                               // stays
        Assert.Null(Pooled(rig));
        flags[1] = second;
        Assert.Same(first, Pooled(rig));
        flags[2] = third;
        flags.MoveEntryTo(2, others);                   // lives on
        flags.Clear();
        Assert.Same(second, Pooled(rig));
        Assert.Null(Pooled(rig));
        Assert.Same(third, others[2]);
    }

    static object? Pooled(FeatureRig rig) => rig.Get<ResponseObjectPoolManager>().GetObject(rig.Get<IGameDataFactory>().GetMessageType(new Resp.FeatureFlag())!);
}
