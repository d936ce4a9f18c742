namespace Tarvenor.Core;

/// <summary>Applies a function to each value that it gets and keeps the last result. Who feeds it need not know that the function has changed.</summary>
public sealed class Closure<T, TReturn>
{
    Func<T, TReturn>? m_method;
    TReturn? m_result;

    public void Reset(Func<T, TReturn> method, TReturn start) => (m_method, m_result) = (method, start);
    /// <summary>Only after `Reset`.</summary>
    public void Execute(T param) => m_result = m_method!(param);
    public TReturn? GetResult() => m_result;
}
