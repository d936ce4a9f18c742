using Tarvenor.Injection;
using Tarvenor.Ui.Data;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Data;

public sealed class NoneProvidersTests
{
    public interface IOldProvider
    {
        long Count { get; set; }
    }

    /// <summary>
    /// The members cover the different kinds of result: tuple, text, list, object, enum, out and
    /// ref parameters, plus an inherited property.
    /// </summary>
    public interface IProvider : IOldProvider
    {
        (int, string?) Pair(float x, object y);
        string Name(int id);
        string? LockedBy(int id);
        IReadOnlyList<string> Names();
        Shr.Cost Cost();
        Exception? Fault();
        bool Find(int id, out List<int> found, out double share, ref int untouched);
        UiMarchType Type();
        float Progress(int id) => -1;
    }

    [Fact]
    public void A_provider_of_nothing_answers_none_without_allocating()
    {
        var binder = new Binder();
        binder.None<IProvider>();
        var provider = binder.Get<IProvider>();

        int untouched = 7;
        double share = 3;
        // The setter accepts the value and forgets it, so Count is still 0 below.
        provider.Count = 5;
        // Text that may not be null comes back empty, while results marked as nullable are null.
        Assert.Equal((0L, default, "", null, null, -1f),
            (provider.Count, provider.Pair(1, "x"), provider.Name(3), provider.LockedBy(3), provider.Fault(), provider.Progress(3)));
        Assert.Equal(UiMarchType.Invalid, provider.Type());
        Assert.Empty(provider.Names());
        Assert.Equal(0, provider.Cost().amount);
        Assert.False(provider.Find(3, out var found, out share, ref untouched));
        // Out parameters are overwritten, the share from 3 to 0 and the list with an empty one,
        // but a ref parameter keeps its 7.
        Assert.Equal((0, 0, 7), (found.Count, share, untouched));

        // Find and Names have already run once above, so one-time costs of the first call are not
        // measured. Equal byte counts then require that the empty lists are reused.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) provider.Find(provider.Names().Count, out _, out _, ref untouched);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// What is missing in the class shows only when somebody asks.
    [Fact]
    public void Every_provider_can_be_stood_in_for()
    {
        // The types are known only at run time, so the generic method has to be closed by
        // reflection.
        var make = typeof(NoneProviders).GetMethod(nameof(NoneProviders.Make))!;
        // Open generic interfaces are left out because they cannot be instantiated this way. The
        // dot at the end limits the search to namespaces below Tarvenor.Ui.Data.
        var asked = typeof(IUiLogicData).Assembly.GetTypes()
            .Where(each => each is { IsInterface: true, IsPublic: true, IsGenericType: false } && each.Namespace!.StartsWith("Tarvenor.Ui.Data."));
        foreach (var type in asked)
        {
            object provider = make.MakeGenericMethod(type).Invoke(null, null)!;
            // Methods with a body are skipped, as they would run with empty arguments. Reflection
            // turns a null argument into the default of a value type, so one array of nulls fits
            // different signatures.
            foreach (var operation in type.GetMethods().Where(each => each.IsAbstract))
                operation.Invoke(provider, new object?[operation.GetParameters().Length]);
        }
    }
}
