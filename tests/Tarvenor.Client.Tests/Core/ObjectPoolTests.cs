/*
 * Pins when pools create, hand out, accept and refuse objects. The three pool types are compared
 * before and after Initialize, then a destroyed pool, a guarded pool that refuses duplicates, and
 * counted objects that go back to their ParentPool by themselves. GetObject answers null when a
 * pool has nothing to give, and AddObject answers false when it refuses.
 */
using Tarvenor.Core;

namespace Tarvenor.Tests.Core;

public class ObjectPoolTests
{
    sealed class Thing;

    /// <summary>
    /// The id follows the reference, so two Things without any content still count as different
    /// objects.
    /// </summary>
    sealed class Ids : IUniqueIdProvider<Thing>
    {
        public int GetUniqueId(Thing item) => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(item);
    }

    [Theory]                                         // creates objects when the pool is empty, and space after Initialize(2)
    [InlineData(ObjectPoolType.FixedSize, false, true, 2)]
    [InlineData(ObjectPoolType.Dynamic, false, false, 5)]
    [InlineData(ObjectPoolType.AutoExpand, true, true, 5)]
    public void Each_type_has_its_own_way_when_empty_and_when_full(ObjectPoolType type, bool makesNewAtFirst, bool makesNewLater, int kept)
    {
        var pool = new ObjectPool<Thing>(type);
        Assert.Equal(makesNewAtFirst, pool.GetObject() != null);

        // An initialized pool refuses a second call. The object that AutoExpand made before this
        // point does not count as initializing.
        Assert.True(pool.Initialize(2));
        Assert.False(pool.Initialize(2));
        // Uses up the two objects of Initialize(2), so that the third request meets an empty pool.
        Assert.NotNull(pool.GetObject());
        Assert.NotNull(pool.GetObject());
        Assert.Equal(makesNewLater, pool.GetObject() != null);

        // The pool is empty again, so FixedSize takes the objects 0 and 1 and refuses from 2 on,
        // while the other types take all five.
        for (int i = 0; i < 5; i++) Assert.Equal(i < kept, pool.AddObject(new Thing()));
        Assert.Equal(kept, pool.Count);
    }

    [Fact]
    public void A_destroyed_pool_gives_and_takes_nothing_until_it_is_initialized()
    {
        // AutoExpand creates objects even before Initialize, so the null below can come from
        // nothing but Destroy.
        var pool = new ObjectPool<Thing>(ObjectPoolType.AutoExpand);
        pool.Destroy();
        Assert.Null(pool.GetObject());
        Assert.False(pool.AddObject(new Thing()));
        Assert.True(pool.Initialize(1));
        Assert.NotNull(pool.GetObject());
    }

    [Fact]
    public void A_guarded_pool_keeps_an_object_once_and_hands_out_the_last_first()
    {
        var pool = new ObjectPoolGuarded<Thing>(ObjectPoolType.Dynamic, new Ids());
        Thing first = new(), last = new();
        Assert.True(pool.AddObject(first));
        Assert.True(pool.AddObject(last));
        // Refused while it is still inside. Handing it out has to forget its id, or the last line
        // of this test would be refused as well.
        Assert.False(pool.AddObject(first));
        Assert.Same(last, pool.GetObject());
        Assert.Same(first, pool.GetObject());
        Assert.True(pool.AddObject(first));
    }

    [Fact]
    public void A_shared_object_returns_to_its_pool_when_its_last_owner_lets_go()
    {
        // Dynamic does not create objects on request, so null proves that the shared object has
        // not come back yet.
        var pool = new ObjectPool<PoolableObject>(ObjectPoolType.Dynamic);
        var shared = new PoolableObject { ParentPool = pool };
        shared.Retain();
        shared.Retain();
        shared.Release();
        Assert.Null(pool.GetObject());
        // Two owners were counted, so this second release is the one that returns the object.
        shared.Release();
        Assert.Same(shared, pool.GetObject());
    }
}
