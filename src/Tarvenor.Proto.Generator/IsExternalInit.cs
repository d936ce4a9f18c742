namespace System.Runtime.CompilerServices;

/// The compiler asks for this type wherever there are records, and this old framework lacks it.
static class IsExternalInit;
