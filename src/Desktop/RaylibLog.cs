using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tormalyn.Desktop;

/// Keeps the library's chatter off the terminal, and picks out what matters.
static unsafe class RaylibLog
{
    /// Whether the sound goes nowhere, which it tells only in passing.
    public static bool IsMute { get; private set; }

    public static void Listen() => Raylib.SetTraceLogCallback(&Note);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Note(int level, sbyte* text, sbyte* values)
    {
        string line = Logging.GetLogMessage((nint)text, (nint)values);
        if (line.Contains("Backend") && line.EndsWith("Null")) IsMute = true;
        if (level >= (int)TraceLogLevel.Error) Log.Error(line);
    }
}
