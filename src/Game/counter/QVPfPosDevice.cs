namespace Game;

/// <summary>The device on every counter: total, cash and change, and the card that glides in.</summary>
public sealed class QVPfPosDevice : QVPfPosDeviceBase;
