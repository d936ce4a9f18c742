using System.Collections;

namespace Tarvenor.Services.Promises;

/// <summary>Lets a limited number of nested routines end within a single frame.</summary>
public sealed class DirectChainPromiseEnumerator(Component host, IEnumerator routine, int maxIterationsInSameFrame) : PromiseEnumerator(host, routine)
{
    int _iterationsInSameFrame;

    protected override bool WaitsAfterNested()
    {
        if (++_iterationsInSameFrame <= maxIterationsInSameFrame) return false;
        _iterationsInSameFrame = 0;
        return true;
    }
}
