#pragma once

// Shows the whole debug menu over whatever is on the screen.
class TovuDebugPresenterDescriptor
{
public:
    virtual ~TovuDebugPresenterDescriptor() = default;
    virtual void present() = 0;
};

// For a host without a debug menu.
class TovuDebugPresenterMock : public TovuDebugPresenterDescriptor
{
public:
    void present() override {}
};
